/*
 * Draws one choice as a radio row, with a glyph or a picture before the title and a check mark
 * after it if chosen. It keeps no state: a press only calls `onPress`, and the mark moves when the
 * parent passes a new `isSelected`. Keeping a single row selected is therefore up to the parent.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';

export interface ListItemSelectorProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
  /** A glyph, or else the addresses of a picture and of the one that marks the choice. */
  icon?: IconName;
  image?: string;
  imageSelected?: string;
}

/** A row of a list from which one is chosen. */
export function ListItemSelector({
  title,
  isSelected,
  onPress,
  icon,
  image,
  imageSelected,
}: ListItemSelectorProps) {
  // There is no fallback between the two: a chosen row without `imageSelected` shows no picture. A
  // glyph needs no second version, as it changes its colour instead.
  const picture = isSelected ? imageSelected : image;
  return (
    <Touchable role="radio" aria-checked={isSelected} onPress={onPress} style={styles.row}>
      {icon && (
        <View style={styles.circle}>
          <Icon name={icon} size={25} color={isSelected ? Colors.red : Colors.darkgray} />
        </View>
      )}
      {picture && <Image source={{ uri: picture }} style={styles.circle} />}
      <SText cls={`grow size18 ${isSelected ? 'accent' : ''}`} numberOfLines={1}>
        {title}
      </SText>
      {isSelected && <Icon name="checkbox-true" size={30} color={Colors.red} />}
    </Touchable>
  );
}

const { baseSpacing } = Metrics.grid;
/**
 * `circle` serves the glyph's frame and the picture alike, so titles line up whichever a row has.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: baseSpacing,
    minHeight: Metrics.scale.horizontal(40) + 2 * baseSpacing,
    paddingHorizontal: baseSpacing,
    backgroundColor: Colors.white,
  },
  circle: {
    ...BasicStyles.sizeRounded(40),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.gray,
  },
});
