import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import { useSelector } from '../../state/hooks';

/** Tells a member what groups are for, and leads to those that there are, or to a new one. */
export function AboutGroups({ leadsTo }: { leadsTo: 'GroupFinder' | 'CreateGroup' }) {
  const { navigate } = useNavigation();
  const count = useSelector(({ myProfile }) => myProfile.summary.yorbelGroupsCount);
  const text =
    leadsTo === 'GroupFinder'
      ? trans('groups.noGroups.button', { groups: count })
      : trans('groups.noGroups.buttonCreate');
  const button = { type: 'white', text, onPress: () => navigate(leadsTo) };
  return <InteractionContainer {...interactions.WELCOME_MY_GROUPS([button])} />;
}
