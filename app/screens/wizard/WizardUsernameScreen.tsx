/*
 * Asks for name and alias, starting from what the profile has. The alias is formatted as it is
 * typed and once more on submitting, then both are checked, saved, and the wizard moves on. The
 * form hook holds the texts, and the saving hook tells when the form is busy.
 */
import { useDispatch } from 'react-redux';
import { Input } from '../../components/forms/Input';
import { useForm } from '../../components/forms/useForm';
import { formatUsername } from '../../core/format';
import global from '../../core/global';
import { trans } from '../../core/texts/trans';
import { errorModals } from '../../state/dialogs/errors';
import { useSelector } from '../../state/hooks';
import wizard from '../../state/wizard';
import { useProfileSaving } from '../editProfile/useProfileSaving';
import { ProfileStep } from './ProfileStep';

/** Asks by which name and alias the others will know the member. */
export default function WizardUsernameScreen() {
  const dispatch = useDispatch();
  // May be missing, in which case both fields start without a text.
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const { save, isBusy } = useProfileSaving();
  // The stored alias has no sign in front, so an @ is added for the field, unless there is no
  // alias: a lone @ would look like an entry.
  const { texts, field, submit } = useForm(
    { name: [], username: [] },
    async ({ name, username: typed }) => {
      const username = formatUsername(typed);
      // The name is checked first, so one error shows at a time. Spaces alone don't count as a
      // name.
      if (!name.trim()) return dispatch(global.error(errorModals.FORM_NAME_INCOMPLETE));
      if (!username) return dispatch(global.error(errorModals.FORM_USERNAME_INCOMPLETE));
      // The wizard waits for the saving and stays here if it fails.
      if (await save({ name, username })) dispatch(wizard.navigateToNextIfNeeded());
    },
    { name: me?.fullname, username: me?.username && `@${me.username}` },
  );
  return (
    <ProfileStep step="username" onSubmit={submit} busy={isBusy}>
      <Input
        types="underlined"
        label={trans('wizard.username.labels.name')}
        maxLength={255}
        autoCapitalize="words"
        {...field('name')}
      />
      <Input
        types="underlined"
        label={trans('wizard.username.labels.username')}
        maxLength={255}
        autoCapitalize="none"
        autoCorrect={false}
        {...field('username')}
        text={texts.username}
        onChangeText={(text) => field('username').onChangeText(`@${formatUsername(text)}`)}
      />
    </ProfileStep>
  );
}
