import type { ComponentProps } from 'react';
import { type DimensionValue, StyleSheet } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';

type Props = Omit<ComponentProps<typeof Touchable>, 'children'> & {
  width?: DimensionValue;
  /** Without it, the box fills the height that there is. */
  height?: number;
  icon?: IconName;
  /** Says what belongs there. */
  text?: string;
};

/** The place of a photo that isn't chosen yet. */
export function PhotoPlaceholder({
  width = Metrics.scale.horizontal(150),
  height,
  icon = 'plus',
  text,
  ...props
}: Props) {
  return (
    <Touchable aria-label={trans('spoken.addPhoto')} {...props}>
      <Box types="center-all" style={[styles.box, { width }, height ? { height } : styles.tall]}>
        <Box types="pa-spacing circle" style={styles.ring}>
          <Icon name={icon} size={16} color={Colors.red} />
        </Box>
        {text && <SText cls="size14 secondary mt10">{text}</SText>}
      </Box>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#FBA3AC',
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  ring: { backgroundColor: Colors.lightRed1 },
  tall: { flex: 1 },
});
