import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { NoResults } from '../../components/lists/NoResults';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';

/** Stands in the place of members; with `endSearch` it is a search that hasn't found any. */
export function NoFriends({ endSearch }: { endSearch?: () => void }) {
  const { navigate } = useNavigation();
  return (
    <NoResults
      image="friendsSuggestion"
      {...titled(endSearch ? 'friends.notResults' : 'friends.emptyFriends')}
      btnOk={trans('friends.notResults.btnOk')}
      btnOkLeftIcon="plus"
      action={() => navigate('Invite')}
      btnDismiss={endSearch && trans('friends.notResults.btnDismiss')}
      dismiss={endSearch}
    />
  );
}

/** Tells a member what friends are for. */
export function AboutFriends() {
  const { navigate } = useNavigation();
  const invite = {
    type: 'white',
    text: trans('friends.noFriends.button'),
    onPress: () => navigate('Invite'),
  };
  return <InteractionContainer {...interactions.WELCOME_MY_FRIENDS([invite])} />;
}
