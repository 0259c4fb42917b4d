import { Pressable, StyleSheet } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { Box } from '../../components/basics/Box';
import { Fade } from '../../components/basics/Fade';
import { Icon } from '../../components/basics/Icon';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useEscape } from '../../components/basics/useEscape';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { inert } from '../../platform/inert';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

type Props = {
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
  onPublishProductPress: () => void;
  onPublishWishPress: () => void;
};

/** The round button over the tab bar, and the choice between a gift and a wish that it opens. */
export function MainTabPublishIcon(props: Props) {
  const { isOpen, setOpen, onPublishProductPress, onPublishWishPress } = props;
  const close = () => setOpen(false);
  useEscape(isOpen, close);

  const choose = (kind: 'product' | 'wish', publish: () => void) => () => {
    // By then the chosen screen covers this one.
    setTimeout(close, 1000);
    analytics.trackEvent(analytics.events.plus[kind]);
    publish();
  };
  return (
    <>
      <Box {...inert(isOpen)} pointerEvents="box-none" style={styles.holder}>
        <Touchable
          aria-label={trans('navigationTabs.publish')}
          aria-expanded={isOpen}
          onPress={() => setOpen(true)}
          style={styles.round}
        >
          <LinearGradient types="reverse" style={[styles.circle, styles.raised]}>
            <Icon name="plus" size={15} color={Colors.white} />
          </LinearGradient>
        </Touchable>
      </Box>
      <Fade visible={isOpen} style={styles.overlay}>
        <Pressable aria-hidden tabIndex={-1} style={styles.outside} onPress={close} />
        <Box types="row-center-top" style={styles.choices}>
          <Choice
            icon="gift"
            color={Colors.orange}
            text={trans('home.publish.product')}
            onPress={choose('product', onPublishProductPress)}
          />
          <Choice
            icon="wish"
            color={Colors.pink}
            text={trans('home.publish.wish')}
            onPress={choose('wish', onPublishWishPress)}
          />
        </Box>
        <Touchable
          aria-label={trans('close')}
          hitSlop={8}
          onPress={close}
          style={[styles.circle, styles.close]}
        >
          <Icon name="times" size={12} />
        </Touchable>
      </Fade>
    </>
  );
}

type ChoiceProps = { icon: IconName; color: string; text: string; onPress: () => void };

function Choice({ icon, color, text, onPress }: ChoiceProps) {
  return (
    <Touchable onPress={onPress} style={styles.choice}>
      <Box style={styles.circle}>
        <Icon name={icon} size={30} color={color} />
      </Box>
      <SText cls="white pt10">{text}</SText>
    </Touchable>
  );
}

const { horizontal } = Metrics.scale;
const { notchPadding } = Metrics;
const styles = StyleSheet.create({
  holder: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    bottom: notchPadding,
    paddingBottom: horizontal(10),
  },
  circle: {
    ...BasicStyles.sizeRounded(70),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  round: { borderRadius: horizontal(35) },
  raised: { boxShadow: `0px 0px 0px 4px ${Colors.white}, 0px 4px 14px 2px rgba(242, 1, 67, 0.35)` },
  overlay: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0,0,0,0.8)',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  outside: StyleSheet.absoluteFill,
  choices: { gap: 60, marginBottom: 55 },
  choice: { alignItems: 'center' },
  // On the middle of the button that opened it.
  close: { ...BasicStyles.sizeRounded(35), marginBottom: notchPadding + horizontal(27.5) },
});
