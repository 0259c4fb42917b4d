import { StyleSheet } from 'react-native';
import { SText } from '../../components/basics/SText';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { SkeletonDiscoverScreen } from '../../components/lists/skeletons/SkeletonListScreen';
import { SkeletonUserGifts } from '../../components/lists/skeletons/SkeletonRows';
import type { List } from '../../components/lists/usePagedList';
import { type TextKey, trans } from '../../core/texts/trans';
import type { ListOf } from './activityRules';
import type { Look } from './ItemList';

type Props = ListOf & {
  list: Pick<List<unknown>, 'isLoading' | 'hasFailed' | 'retry'>;
  look: Look;
};

/** Stands where a member's list has no items, or none yet. */
export function Nothing({ list, look, tab, filter, isMine }: Props) {
  if (list.isLoading) return look === 'grid' ? <SkeletonDiscoverScreen /> : <SkeletonUserGifts />;
  if (list.hasFailed) return <LoadFailed onRetry={list.retry} />;
  const key = `myActivity.${tab}.emptyProcess.${filter}${isMine ? 'Me' : ''}`;
  return (
    <SText cls="center secondary" style={styles.nothing}>
      {trans(key as TextKey)}
    </SText>
  );
}

const styles = StyleSheet.create({ nothing: { marginVertical: 50 } });
