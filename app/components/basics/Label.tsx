import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { BoxName } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Box } from './Box';
import { Icon } from './Icon';
import { SText } from './SText';

type Props = {
  text: string;
  color?: BoxName;
  /** Puts the sign of what is urgent before the text. */
  icon?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A small coloured tag on the picture of an item. */
export function Label({ text, color = 'green', icon = false, style, textStyle }: Props) {
  return (
    <Box types={`self-flex-start row circle pl10 pr10 pt5 pb5 ${color}`} style={style}>
      {icon && <Icon name="urgent" size={14} color={Colors.white} />}
      <SText cls={`size14 white ${icon ? 'ml5' : ''}`} numberOfLines={1} style={textStyle}>
        {text}
      </SText>
    </Box>
  );
}
