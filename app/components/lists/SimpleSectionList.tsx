import { SectionList, StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { ListItem, type ListItemProps } from './ListItem';
import { ListItemSeparator } from './ListItemSeparator';
import { ListSectionHeader } from './ListSectionHeader';

export interface ListSection {
  title: string;
  data: ListItemProps[];
}

/** Plain rows under headers, as in a menu. */
export const SimpleSectionList = ({ sections }: { sections: ListSection[] }) => (
  <SectionList
    sections={sections}
    keyExtractor={(_, place) => String(place)}
    renderSectionHeader={({ section }) => <ListSectionHeader title={section.title} uppercase />}
    renderItem={({ item }) => <ListItem {...item} />}
    ItemSeparatorComponent={ListItemSeparator}
    ListFooterComponent={ListItemSeparator}
    style={styles.list}
    contentContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.background },
  content: { paddingBottom: 50 + Metrics.notchPadding },
});
