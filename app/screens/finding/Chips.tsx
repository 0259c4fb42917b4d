import { Image, ScrollView, StyleSheet } from 'react-native';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import type { Chip } from './feedRules';

interface Props {
  chips: Chip[];
  press: Record<Chip['name'], () => unknown>;
}

/** What narrows a search, in a row that scrolls sideways. */
export const Chips = ({ chips, press }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.bar}
    contentContainerStyle={styles.row}
  >
    {chips.map(({ name, label, glyph, picture, isSelected }) => (
      <Touchable
        key={name}
        aria-label={label ?? trans('filters.title')}
        isOn={isSelected}
        onPress={press[name]}
        style={[styles.chip, !isSelected && styles.dimmed]}
      >
        {picture && (
          <Image source={{ uri: picture, cache: 'force-cache' }} style={styles.picture} />
        )}
        {glyph && (
          <Icon
            name={glyph}
            size={20}
            width={label ? undefined : 28}
            color={isSelected ? Colors.red : Colors.darkgray}
            alert={!label && isSelected}
          />
        )}
        {label && <SText cls={`size14 ${isSelected ? 'semibold' : ''}`}>{label}</SText>}
      </Touchable>
    ))}
  </ScrollView>
);

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  row: { gap: 8, paddingHorizontal: baseSpacing, paddingBottom: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.gray,
    borderRadius: 22,
    backgroundColor: Colors.white,
  },
  dimmed: { opacity: 0.7 },
  picture: { ...BasicStyles.sizeRounded(32, undefined, true), marginLeft: -7 },
});
