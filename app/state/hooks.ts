import type { Store } from '@reduxjs/toolkit';
import { useSelector as useAnySelector, useStore as useAnyStore } from 'react-redux';
import type { RootState } from './root';

/** `react-redux`'s hooks, which know this application's state. */
export const useSelector = useAnySelector.withTypes<RootState>();
export const useStore = useAnyStore.withTypes<Store<RootState>>();
