import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Metrics } from '../../theme/metrics';
import { Box } from './Box';
import { Icon } from './Icon';
import { SText } from './SText';
import { Touchable } from './Touchable';

type Content =
  | { text: string; name?: undefined; label?: undefined }
  /** `label` says what a glyph does. */
  | { text?: undefined; name: ComponentProps<typeof Icon>['name']; label: string };

type Props = Content &
  Omit<ComponentProps<typeof Icon>, 'name' | 'style' | 'onPress' | 'alert'> & {
    onPress?: () => void;
    red?: boolean;
    white?: boolean;
    /** Anything that counts as true puts a dot on the glyph, when that has a width. */
    counter?: unknown;
    /** Two buttons side by side move closer: the left one is `notLast`, the right one `notFirst`. */
    notFirst?: boolean;
    notLast?: boolean;
    style?: StyleProp<ViewStyle>;
    iconStyle?: StyleProp<TextStyle>;
  };

/** A text or a glyph at the side of the header. */
export function NavigationBarButton({
  text,
  name,
  label,
  onPress,
  red = false,
  white = false,
  counter,
  notFirst = false,
  notLast = false,
  style,
  iconStyle,
  ...icon
}: Props) {
  const near = Metrics.scale.horizontal(5);
  const far = Metrics.grid.baseSpacing;
  const sides = { paddingLeft: notFirst ? near : far, paddingRight: notLast ? near : far };
  const tint = red ? 'accent' : white ? 'white' : '';
  return (
    <Touchable onPress={onPress} aria-label={label} style={style}>
      <Box types="grow center" style={sides}>
        {text === undefined ? (
          <Icon {...icon} name={name} alert={counter} style={iconStyle} />
        ) : (
          <SText cls={`${tint} size14 semibold`}>{text}</SText>
        )}
      </Box>
    </Touchable>
  );
}
