import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useCommand } from '../../components/basics/useCommand';
import { useNextPage } from '../../components/lists/useNextPage';
import { useFocus } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { useStore } from '../../state/hooks';
import { canLoadMore, queryOf } from './feedRules';
import type { Feed, Found, Item } from './feeds';

/** Loads the rows of a feed: anew whenever it is returned to with another search than they answer. */
export function useRows<Row extends Item, State extends Found<Row>>(feed: Feed<Row, State>) {
  const { actions, isFirst, select } = feed;
  const { dispatch, getState } = useStore();
  const [send] = useCommand();
  const asked = useRef({ query: '' });
  /** The search whose rows show. */
  const answered = useRef('');
  const [hasFailed, setFailed] = useState(false);
  const queryNow = () => queryOf(select(getState()).search, getMainAddress(getState()));

  async function load() {
    const mine = { query: queryNow() };
    asked.current = mine;
    setFailed(false);
    if (await send(actions.get())) {
      answered.current = mine.query;
    } else if (mine === asked.current && mine.query !== answered.current) {
      // The rows that are still there answer another search.
      answered.current = '';
      dispatch(actions.set([], {}));
      setFailed(true);
    }
  }
  const loadMore = useNextPage(async () => {
    const { current } = asked;
    // What has been typed since, and not been sent, is another search.
    if (!canLoadMore(select(getState())) || current.query !== queryNow()) return;
    setFailed(false);
    const isDone = await send(actions.loadMore());
    if (current === asked.current) setFailed(!isDone);
  }, 1000);

  const start = useEffectEvent(() => isFirst && load());
  useEffect(() => void start(), []);
  useFocus(() => {
    const { ids, isFetching } = select(getState());
    if (asked.current.query !== queryNow() || !(ids.length || isFetching)) load();
  });
  return { load, loadMore, hasFailed };
}
