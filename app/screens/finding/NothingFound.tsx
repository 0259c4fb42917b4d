import type { ComponentProps } from 'react';
import { useDispatch } from 'react-redux';
import { NoResults } from '../../components/lists/NoResults';
import { trans } from '../../core/texts/trans';
import type { Feed, Found, Item } from './feeds';

type Looks = Pick<ComponentProps<typeof NoResults>, 'image' | 'btnDismiss' | 'dismiss'>;

/** Offers to make an item of the other kind of a search without a result. */
export function NothingFound<Row extends Item, State extends Found<Row>>({
  feed: { nothing, convert },
  ...props
}: Looks & { feed: Feed<Row, State> }) {
  const dispatch = useDispatch();
  return (
    <NoResults
      image={nothing.image}
      height={110}
      title={trans(nothing.title)}
      text={trans(nothing.text)}
      btnOk={trans(nothing.button)}
      btnOkLeftIcon="plus"
      action={() => dispatch(convert())}
      {...props}
    />
  );
}
