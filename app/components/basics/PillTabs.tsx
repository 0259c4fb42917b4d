import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { SText } from './SText';
import { Touchable } from './Touchable';

interface Props<Key extends string> {
  tabs: readonly {
    key: Key;
    content: ReactNode;
    /** How many things are under way there. */
    badge?: number;
  }[];
  selected: Key;
  /** Is told of every press, on the selected tab too. */
  onPress: (key: Key) => void;
}

/** Switches between the lists of a page: the selected tab is a raised pill. */
export const PillTabs = <const Key extends string>({ tabs, selected, onPress }: Props<Key>) => (
  <View role="tablist" style={styles.track}>
    {tabs.map(({ key, content, badge = 0 }) => {
      const isSelected = key === selected;
      return (
        <Touchable
          key={key}
          role="tab"
          aria-selected={isSelected}
          onPress={() => onPress(key)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          <View style={!isSelected && styles.resting}>{content}</View>
          {badge > 0 && (
            <SText
              aria-label={trans('spoken.underWay', { count: badge })}
              cls="badge semibold"
              style={styles.badge}
            >
              {badge}
            </SText>
          )}
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    padding: 4,
    borderRadius: 32,
    backgroundColor: Colors.lightergray,
  },
  tab: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center', borderRadius: 28 },
  selected: { backgroundColor: Colors.white, ...BasicStyles.shadow.default },
  resting: { opacity: 0.5 },
  badge: { position: 'absolute', top: -4, right: 8 },
});
