import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { Spacer } from '../../components/basics/Spacer';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle> };

/** Leaves an introduction, at the right of a red header. */
export function NavigationSkipButton({ onPress, style }: Props) {
  return (
    <Touchable onPress={onPress} style={style}>
      <Box types="grow row padded-horizontal">
        <SText cls="size16 regular inverse">{trans('wizard.skip')}</SText>
        <Spacer width={5} />
        <Icon name="chevron-right" size={9} width={9} color={Colors.white} />
      </Box>
    </Touchable>
  );
}
