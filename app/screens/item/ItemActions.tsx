import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Spacer } from '../../components/basics/Spacer';
import { Toast } from '../../components/basics/Toast';
import { useCommand } from '../../components/basics/useCommand';
import { Actions } from '../../components/members/Actions';
import { shareLink } from '../../core/sharing';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import navigation from '../../state/navigation';
import { Metrics } from '../../theme/metrics';
import type { AnyItem, ItemKind } from './kinds';

interface Props<Of extends AnyItem> {
  kind: ItemKind<Of>;
  item: Of;
  /** What else can be done with it, at the left. */
  children?: ReactNode;
}

/** The heart and the share button under the photos; guests have neither. */
export function ItemActions<Of extends AnyItem>({ kind, item, children }: Props<Of>) {
  const dispatch = useDispatch();
  const isGuest = useSelector(({ myProfile }) => myProfile.profile?.anonymous);
  const [send, isLiking] = useCommand();
  const [isSaved, showSaved] = useBriefly(5000);
  // The heart answers at once, and goes back if the back-end refuses.
  const liked = isLiking ? !item.liked : item.liked;
  const likes = isLiking ? item.likes + (liked ? 1 : -1) : item.likes;

  async function toggleLike() {
    if (isLiking) return;
    const isDone = await send(kind.toggleLike(item.id));
    if (isDone && !item.liked && kind.type === 'product') showSaved();
  }
  function shareItem() {
    const name = kind.nameOf(item);
    shareLink(item.url, trans(`${kind.type}.share.title`, { name }), (url) =>
      trans(`${kind.type}.share.description`, { name, url }),
    );
  }
  if (isGuest) return <Spacer heightSpacing={1} />;
  return (
    <>
      <View>
        <Toast
          visible={isSaved && item.liked && !isLiking}
          leftText={trans('product.like.title')}
          rightText={trans('product.like.action')}
          onPressRight={() => dispatch(navigation.myFavorites())}
        />
      </View>
      <View style={styles.row}>
        <View style={styles.left}>{children}</View>
        <Actions likes={likes} liked={liked} onLike={toggleLike} onShare={shareItem} />
      </View>
    </>
  );
}

/** True for a while after `show` was called. */
function useBriefly(time: number) {
  const [since, setSince] = useState(0);
  useEffect(() => {
    if (!since) return;
    const timer = setTimeout(() => setSince(0), time);
    return () => clearTimeout(timer);
  }, [since, time]);
  return [since > 0, () => setSince(Date.now())] as const;
}

export const actionsHeight = Metrics.scale.horizontal(56);
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: actionsHeight,
    paddingHorizontal: Metrics.grid.baseSpacing,
  },
  left: { flex: 1, alignItems: 'flex-start' },
});
