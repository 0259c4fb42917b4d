import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { BoxName } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from './Box';
import { Icon } from './Icon';
import { SText } from './SText';

type Props = {
  text: string;
  color?: BoxName;
  /** Puts the sign of what is urgent before the text. */
  icon?: boolean;
  /** For tiles and rows: it says how an item stands without hiding its picture. */
  small?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A small coloured tag on the picture of an item. */
export function Label({
  text,
  color = 'green',
  icon = false,
  small = false,
  style,
  textStyle,
}: Props) {
  return (
    <Box
      types={`self-flex-start row circle pl10 pr10 ${small ? '' : 'pt5 pb5'} ${color}`}
      style={[small && styles.small, style]}
    >
      {icon && <Icon name="urgent" size={small ? 12 : 14} color={Colors.white} />}
      <SText
        cls={`white ${small ? 'size12 semibold' : 'size14'} ${icon ? 'ml5' : ''}`}
        numberOfLines={1}
        style={textStyle}
      >
        {text}
      </SText>
    </Box>
  );
}

const styles = StyleSheet.create({ small: { height: Metrics.scale.horizontal(24) } });
