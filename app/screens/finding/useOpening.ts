import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import type { Id } from '../../core/records';
import type { Item } from './feeds';

interface Source<Row extends Item> {
  /** `refresh` is called once the item is no longer on offer. */
  open: (item: Row, refresh: () => void) => UnknownAction;
  drop: (id: Id) => UnknownAction;
}

/** Opens an item of a list, which it leaves once it is no longer on offer. */
export function useOpening<Row extends Item>({ open, drop }: Source<Row>) {
  const dispatch = useDispatch();
  return (item: Row) => {
    const refresh = () => void dispatch(drop(item.id));
    dispatch(open(item, refresh));
  };
}
