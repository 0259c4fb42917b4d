import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import type { Rows } from '../../core/pagination';
import { trans } from '../../core/texts/trans';
import { type Category, categoryAll } from '../../state/categories';
import { type Condition, conditionAll } from '../../state/conditions';
import { useSelector } from '../../state/hooks';
import { SText } from '../basics/SText';
import { ListItemSelector, type ListItemSelectorProps } from '../lists/ListItemSelector';
import { ListItemSeparator } from '../lists/ListItemSeparator';
import { EditorSheet } from './EditorSheet';

interface ListProps<Row extends { id: unknown }> {
  selected?: Row['id'] | null;
  onSelect: (row: Row) => void;
  /** The one that stands for all of them, where it is a choice too. */
  all?: Row;
}

/** The categories, to choose one. */
export const CategoryList = (props: ListProps<Category>) => (
  <List
    {...props}
    table={useSelector((state) => state.categories)}
    draw={({ id, name, icon, iconSelected }) => ({
      title: name,
      icon: id === 'all' ? 'list' : undefined,
      image: icon,
      imageSelected: iconSelected,
    })}
  />
);
/** The conditions that an article can be in, to choose one. */
export const ConditionList = (props: ListProps<Condition>) => (
  <List
    {...props}
    table={useSelector((state) => state.conditions)}
    draw={({ title, key }) => ({ title, icon: `condition-${key}` as IconName })}
  />
);

function List<Row extends { id: string | number }>({
  selected,
  onSelect,
  all,
  table: { ids, byId },
  draw,
}: ListProps<Row> & {
  table: Rows<Row>;
  draw: (row: Row) => Omit<ListItemSelectorProps, 'isSelected' | 'onPress'>;
}) {
  const each = ids.filter((id) => id !== 'all').map((id) => byId[id] as Row);
  const rows = all ? [all, ...each] : each;
  return (
    <View role="radiogroup">
      {rows.map((row) => (
        <View key={row.id}>
          <ListItemSelector
            {...draw(row)}
            isSelected={row.id === selected}
            onPress={() => onSelect(row)}
          />
          <ListItemSeparator />
        </View>
      ))}
    </View>
  );
}

interface Props<Row extends { id: unknown }> {
  visible: boolean;
  selected: { id: Row['id'] | null };
  onSelect: (row: Row) => void;
  onDismiss: () => void;
  /** Leaves out the button that chooses all of them. */
  isOne?: boolean;
}

/** Has a category chosen. */
export const CategorySelector = (props: Props<Category>) => (
  <Selector {...props} title={trans('publish.menu.categoryField')} all={categoryAll}>
    {(list) => <CategoryList {...list} />}
  </Selector>
);

/** The same for the condition of an article. */
export const ConditionSelector = (props: Props<Condition>) => (
  <Selector {...props} title={trans('publish.menu.conditionField')} all={conditionAll}>
    {(list) => (
      <>
        <ConditionList {...list} />
        <SText cls="secondary center p2s">{trans('publish.condition.bad')}</SText>
      </>
    )}
  </Selector>
);

function Selector<Row extends { id: unknown }>({
  visible,
  selected,
  onSelect,
  onDismiss,
  isOne = false,
  title,
  all,
  children,
}: Props<Row> & { title: string; all: Row; children: (list: ListProps<Row>) => ReactNode }) {
  function choose(row: Row) {
    onSelect(row);
    onDismiss();
  }
  return (
    <EditorSheet
      visible={visible}
      dismiss={onDismiss}
      title={title}
      button={isOne ? undefined : trans('cancel')}
      onPress={() => choose(all)}
    >
      {children({ selected: selected.id, onSelect: choose })}
    </EditorSheet>
  );
}
