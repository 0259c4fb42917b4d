import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { IconName } from '../../assets/glyphs';
import type { Rows } from '../../core/pagination';
import { trans } from '../../core/texts/trans';
import { type Category, categoryAll } from '../../state/categories';
import { type Condition, conditionAll } from '../../state/conditions';
import type { RootState } from '../../state/root';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../Box';
import { ListItemSelector, type ListItemSelectorProps } from '../ListItemSelector';
import { ListItemSeparator } from '../ListItemSeparator';
import { RoundButton } from '../RoundButton';
import { SText } from '../SText';
import { ModalFullScreen } from './ModalFullScreen';

interface Props<Row> {
  visible: boolean;
  selected: Row;
  onSelect: (row: Row) => void;
  onDismiss: () => void;
}

/** Has a category chosen; its button chooses all of them. */
export const CategorySelector = (props: Props<Category>) => (
  <Selector
    {...props}
    title={trans('publish.menu.categoryField')}
    table={useSelector((state: RootState) => state.categories)}
    all={categoryAll}
    draw={({ name, icon, iconSelected }) => ({
      title: name,
      image: icon,
      imageSelected: iconSelected,
    })}
  />
);

/** The same for the condition of an article. */
export const ConditionSelector = (props: Props<Condition>) => (
  <Selector
    {...props}
    title={trans('publish.menu.conditionField')}
    table={useSelector((state: RootState) => state.conditions)}
    all={conditionAll}
    draw={({ title, key }) => ({ title, icon: `condition-${key}` as IconName })}
  >
    <SText cls="size20 secondary center ps">{trans('publish.condition.bad')}</SText>
  </Selector>
);

interface SelectorProps<Row> extends Props<Row> {
  title: string;
  table: Rows<Row>;
  /** Stands for no restriction, and so not in the list. */
  all: Row;
  draw: (row: Row) => Omit<ListItemSelectorProps, 'isSelected' | 'onPress'>;
  children?: ReactNode;
}

function Selector<Row extends { id: string | number }>({
  visible,
  selected,
  onSelect,
  onDismiss,
  title,
  table: { ids, byId },
  all,
  draw,
  children,
}: SelectorProps<Row>) {
  function choose(row: Row) {
    onSelect(row);
    onDismiss();
  }
  const rows = ids.filter((id) => id !== all.id).map((id) => byId[id] as Row);
  return (
    <ModalFullScreen visible={visible} dismiss={onDismiss} style={styles.page}>
      <ScrollView>
        <Box types="row padded" style={styles.header}>
          <SText role="heading" cls="size20 semibold">
            {title}
          </SText>
          <RoundButton
            types="white semibold shadow small pb0"
            text={trans('cancel')}
            onPress={() => choose(all)}
          />
        </Box>
        <View role="radiogroup" aria-label={title}>
          {rows.map((row) => (
            <View key={row.id}>
              <ListItemSelector
                {...draw(row)}
                isSelected={row.id === selected.id}
                onPress={() => choose(row)}
              />
              <ListItemSeparator />
            </View>
          ))}
        </View>
        {children}
      </ScrollView>
    </ModalFullScreen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  // Leaves room for the cross.
  header: { marginTop: 48 + Metrics.notchPadding },
});
