/*
 * Draws a touchable tile with an icon in a tinted circle and an optional text below it. What is
 * not named in its own properties, such as a touch handler, goes to the outer `Touchable`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '../assets/glyphs';
import { Box } from '../components/basics/Box';
import { Icon } from '../components/basics/Icon';
import { SText } from '../components/basics/SText';
import { Touchable } from '../components/basics/Touchable';
import { Colors } from '../theme/colors';

type Props = Omit<ComponentProps<typeof Touchable>, 'children'> & {
  icon?: IconName;
  text?: string;
  /**
   * The colour is used as a palette key and inside the names `bordered-red` and `red-faded`, so a
   * new one needs all three.
   */
  color?: 'red' | 'orange' | 'pink';
};

/** A dashed tile where content is missing, which invites to add some. */
export function ButtonPlaceHolder({ icon = 'plus', text, color = 'red', ...props }: Props) {
  return (
    <Touchable {...props}>
      <Box types={`grow rounded pa-spacing center-all bordered-${color}`} style={styles.tile}>
        <Box types={`${color}-faded circle mb10`} style={styles.icon}>
          <Icon name={icon} size={14} color={Colors[color]} />
        </Box>
        {text && <SText cls="size14 center">{text}</SText>}
      </Box>
    </Touchable>
  );
}

/**
 * Only the dashes are set here; the border's width and colour have to come from the tile's
 * `types`.
 */
const styles = StyleSheet.create({
  tile: { borderStyle: 'dashed' },
  icon: { padding: 10 },
});
