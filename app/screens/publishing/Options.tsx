import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CardRows } from '../../components/lists/CardRows';
import { ListItemV2 } from '../../components/lists/ListItemV2';
import global from '../../core/global';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { storage } from '../../platform/storage';
import type { PublishDraft } from '../../state/publish';
import { Metrics } from '../../theme/metrics';

interface Option {
  field: 'urgent' | 'multiple';
  title: string;
  help: { title: string; text: string; button: string };
  /** Where this phone keeps that it has explained the option. Without it only the "?" explains it. */
  key?: string;
}
const urgentHelp = (kind: 'gifts' | 'wishes') => ({
  ...titled(`publish.urgentModal.${kind}`),
  button: trans('publish.urgentModal.ok'),
});
const ofGifts: Option[] = [
  {
    field: 'urgent',
    title: trans('publish.urgent'),
    help: urgentHelp('gifts'),
    key: 'URGENT_MODAL',
  },
  {
    field: 'multiple',
    title: trans('publish.multiple'),
    help: { ...titled('publish.multipleModal'), button: trans('publish.multipleModal.ok') },
    key: 'MULTIPLE_MODAL',
  },
];
const ofWishes: Option[] = [
  { field: 'urgent', title: trans('publish.wish.urgent'), help: urgentHelp('wishes') },
];

const nothing = () => undefined;

interface Props {
  draft: PublishDraft;
  isWish: boolean;
  update: (fields: Partial<PublishDraft>) => void;
}

/** How an item is handled. The first change of an option on a phone explains it. */
export function Options({ draft, isWish, update }: Props) {
  const dispatch = useDispatch();
  function explain({ help, key }: Option) {
    dispatch(global.info(help));
    if (key) storage.set(key, 'true').catch(nothing);
  }
  async function toggle(option: Option) {
    const { field, key } = option;
    update({ [field]: !draft[field] });
    if (key && !(await storage.get(key).catch(nothing))) explain(option);
  }
  return (
    <CardRows style={styles.card}>
      {(isWish ? ofWishes : ofGifts).map((option) => (
        <ListItemV2
          key={option.field}
          noWrapperStyle
          checkbox
          title={option.title}
          checked={draft[option.field]}
          onPressCheckbox={() => toggle(option)}
          rightIcon="question-circle"
          rightIconLabel={`${trans('spoken.help')}: ${option.title}`}
          onPressRightIcon={() => explain(option)}
        />
      ))}
    </CardRows>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  card: { marginHorizontal: baseSpacing, marginBottom: baseSpacing },
});
