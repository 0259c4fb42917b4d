import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { Touchable } from '../basics/Touchable';

type Props = Omit<ComponentProps<typeof Touchable>, 'children'> & {
  width?: number;
  /** Without it, the box fills the height that there is. */
  height?: number;
  icon?: IconName;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The place of a photo that isn't chosen yet. */
export function PhotoPlaceholder({
  width = Metrics.scale.horizontal(150),
  height,
  icon = 'plus',
  containerStyle,
  ...props
}: Props) {
  return (
    <Touchable aria-label={trans('spoken.addPhoto')} {...props}>
      <Box
        types="center-all rounded bordered-red"
        style={[styles.box, containerStyle, { width }, height ? { height } : styles.tall]}
      >
        <Box types="red-faded pa-spacing circle">
          <Icon name={icon} size={16} color={Colors.red} />
        </Box>
      </Box>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { marginRight: 10, borderStyle: 'dashed', opacity: 0.5 },
  tall: { flex: 1 },
});
