import { Image, ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { RoundButton } from '../components/basics/RoundButton';
import { SText } from '../components/basics/SText';
import { CloseButton } from '../components/dialogs/CloseButton';
import { BigModal } from '../components/dialogs/ModalFullScreen';
import { InfiniteLoading } from '../components/lists/InfiniteLoading';
import type { LinkAction } from '../core/records';
import navigation from '../state/navigation';
import { BasicStyles } from '../theme/basicStyles';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';
import { blocksOf } from './html';

interface Slide {
  /** The address of a picture. */
  background?: string;
  title: string;
  text?: string;
  /** In HTML. */
  modal: string;
  action: LinkAction;
}

/** Tells more of something that is promoted, and leads there. */
export function PromoModal({ slide, dismiss }: { slide?: Slide | null; dismiss: () => void }) {
  const dispatch = useDispatch();
  if (!slide) return null;
  const { background, title, text, modal, action } = slide;
  function follow() {
    dismiss();
    dispatch(navigation.followLink(action.deepLink));
  }
  return (
    <BigModal visible>
      <ScrollView contentContainerStyle={styles.page}>
        {background && <Image source={{ uri: background }} style={styles.picture} />}
        <SText role="heading" cls="size24 semibold">
          {title}
        </SText>
        {text ? (
          blocksOf(modal).map((block) => (
            <SText key={block.text} cls={block.isTitle ? 'size20 semibold' : 'size16 light'}>
              {block.text}
            </SText>
          ))
        ) : (
          <InfiniteLoading active />
        )}
        <RoundButton text={action.label} onPress={follow} />
      </ScrollView>
      <CloseButton size={14} color={Colors.black} onPress={dismiss} style={styles.close} />
    </BigModal>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { gap: baseSpacing, padding: baseSpacing },
  picture: { height: 104, borderRadius: 10 },
  close: {
    ...BasicStyles.sizeRounded(30, undefined, true),
    position: 'absolute',
    top: 25,
    right: 25,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    ...BasicStyles.shadow.bold,
  },
});
