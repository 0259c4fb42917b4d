import { LayoutAnimation, StyleSheet, View } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { CloseButton } from '../dialogs/CloseButton';
import { Footer } from './Footer';
import { Icon } from './Icon';
import { RoundButton } from './RoundButton';
import { SText } from './SText';
import { Touchable } from './Touchable';
import { useSettled } from './useSettled';

/** Call it before a change of panels: the new one then fades in. */
export const fadePanels = () =>
  LayoutAnimation.configureNext(LayoutAnimation.create(100, 'linear', 'opacity'));

export interface PanelButton {
  text: string;
  onPress: () => void;
  isMain?: boolean;
  busy?: boolean;
}
interface PanelProps {
  title: string;
  text?: string;
  onClose: () => void;
  buttons?: PanelButton[];
}

/** Lies over the foot of a screen until the member closes it. */
export function Panel({ title, text, onClose, buttons = [] }: PanelProps) {
  const isSettled = useSettled();
  return (
    <Footer pointerEvents={isSettled ? 'auto' : 'box-only'}>
      <View style={styles.head}>
        <SText role="heading" cls="bold">
          {title}
        </SText>
        {text && <SText cls="size14 secondary mt5">{text}</SText>}
      </View>
      <View style={styles.buttons}>
        {buttons.map(({ isMain, ...button }) => (
          <RoundButton
            key={button.text}
            types={`stretch semibold pb0 ${isMain ? '' : 'white'}`}
            {...button}
          />
        ))}
      </View>
      <CloseButton size={18} color={Colors.red} onPress={onClose} style={styles.close} />
    </Footer>
  );
}

interface CarouselProps {
  text: string;
  onPress: () => void;
  /** There is nobody else to look at. */
  isAlone?: boolean;
  onLeft?: () => void;
  onRight?: () => void;
}

/** The main button of one of several members, between the arrows that lead to the others. */
export const Carousel = ({ text, onPress, isAlone, onLeft, onRight }: CarouselProps) => (
  <Footer style={styles.carousel}>
    {!isAlone && <Arrow name="chevron-left" label={trans('spoken.previous')} onPress={onLeft} />}
    <View style={styles.main}>
      <RoundButton types="stretch semibold pb0" text={text} onPress={onPress} />
    </View>
    {!isAlone && <Arrow name="chevron-right" label={trans('next')} onPress={onRight} />}
  </Footer>
);

const Arrow = ({
  name,
  label,
  onPress,
}: {
  name: IconName;
  label: string;
  onPress?: () => void;
}) => (
  <Touchable
    role="button"
    aria-label={label}
    aria-disabled={!onPress}
    onPress={onPress}
    style={[styles.arrow, !onPress && styles.disabled]}
  >
    <Icon name={name} size={18} color={Colors.red} />
  </Touchable>
);

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const arrow = horizontal(48);
const styles = StyleSheet.create({
  head: { marginRight: 40 },
  buttons: { gap: 10, marginTop: baseSpacing },
  close: { position: 'absolute', top: 2, right: 1 },
  carousel: { flexDirection: 'row', alignItems: 'center', gap: baseSpacing },
  main: { flex: 1 },
  arrow: {
    width: arrow,
    height: arrow,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: arrow / 2,
    backgroundColor: Colors.white,
  },
  disabled: { opacity: 0.4 },
});
