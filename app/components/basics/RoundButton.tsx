import type { ComponentProps } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { type ButtonName, buttonStyles } from '../../theme/buttonNames';
import { Colors, type Gradient } from '../../theme/colors';
import type { Names } from '../../theme/names';
import { Icon } from './Icon';
import { LinearGradient } from './LinearGradient';
import { SText } from './SText';
import { Touchable } from './Touchable';
import { usePressGuard } from './usePressGuard';

type Props<S extends string> = Omit<ComponentProps<typeof Touchable>, 'children'> & {
  types?: Names<S, ButtonName>;
  text: string;
  leftIcon?: IconName;
  rightIcon?: IconName;
  leftIconSize?: number;
  rightIconSize?: number;
  /** The fill, where `types` don't decide it. */
  colors?: Gradient;
  gradientDirection?: Pick<ComponentProps<typeof LinearGradient>, 'start' | 'end'>;
  /** Shows that its work is still going on, and takes no presses. */
  busy?: boolean;
  disableOpacity?: number;
};

/** The first word that is part of the types decides the fill. */
const fills = {
  outline: 'transparent',
  facebook: Colors.facebook,
  white: Colors.white,
  pink: Colors.pink,
  orange: Colors.orange,
};
const fillOf = (types: string) => Object.entries(fills).find(([word]) => types.includes(word))?.[1];

type SideIconProps = { name?: IconName; size?: number; look: StyleProp<TextStyle> };

/** A glyph beside the label, as large as the types say unless it has a size of its own. */
function SideIcon({ name, size, look }: SideIconProps) {
  const { fontSize, ...style } = StyleSheet.flatten(look);
  return name && <Icon name={name} size={size ?? fontSize} avoidScale={!size} style={style} />;
}

/** The application's main button: a pill with a label and, if asked for, glyphs beside it. */
export function RoundButton<const S extends string>({
  types,
  text,
  leftIcon,
  rightIcon,
  leftIconSize,
  rightIconSize,
  colors,
  gradientDirection,
  onPress,
  busy = false,
  disabled = false,
  disableOpacity,
  style,
  ...props
}: Props<S>) {
  const press = usePressGuard(onPress);
  const look = buttonStyles(types);
  const fill = fillOf(types ?? '');
  const slop = Math.max(0, (44 - Number(look.button.height)) / 2);
  return (
    <View style={look.wrapper}>
      <Touchable
        aria-busy={busy}
        hitSlop={{ top: slop, bottom: slop }}
        {...props}
        onPress={press}
        disabled={disabled || busy}
        style={[look.button, disabled && { opacity: disableOpacity || 0.7 }, style]}
      >
        <LinearGradient
          {...gradientDirection}
          colors={fill ? [fill, fill] : colors}
          style={look.gradient}
        >
          <SideIcon name={leftIcon} size={leftIconSize} look={[look.icon, styles.leftIcon]} />
          <SText numberOfLines={1} style={[look.text, busy && styles.hidden]}>
            {text}
          </SText>
          <SideIcon name={rightIcon} size={rightIconSize} look={[look.icon, styles.rightIcon]} />
          {busy && <ActivityIndicator color={look.text.color} style={StyleSheet.absoluteFill} />}
        </LinearGradient>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  leftIcon: { marginLeft: 0 },
  rightIcon: { marginRight: 0 },
  hidden: { opacity: 0 },
});
