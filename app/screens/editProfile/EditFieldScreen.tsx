import { StyleSheet } from 'react-native';
import { useCommand } from '../../components/basics/useCommand';
import { Input } from '../../components/forms/Input';
import { InputEmail } from '../../components/forms/InputEmail';
import { TextArea } from '../../components/forms/TextArea';
import { useForm } from '../../components/forms/useForm';
import { useUndelivered } from '../../components/forms/useTyped';
import { formatUsername } from '../../core/format';
import { trans } from '../../core/texts/trans';
import { emailRule, nameRule, type Rule, requiredRule } from '../../core/validation';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import { EditorPage } from './EditorPage';
import { useProfileSaving } from './useProfileSaving';

type Route = 'EditProfileName' | 'EditProfileUsername' | 'EditProfileBio' | 'EditProfileEmail';
interface Editor {
  name: 'name' | 'username' | 'bio' | 'email';
  maxLength: number;
  rules: Rule[];
}
const editors: { [Name in Route]: Editor } = {
  EditProfileName: {
    name: 'name',
    maxLength: 255,
    rules: [nameRule],
  },
  EditProfileUsername: {
    name: 'username',
    maxLength: 255,
    rules: [(text) => requiredRule(formatUsername(text))],
  },
  EditProfileBio: { name: 'bio', maxLength: 255, rules: [] },
  EditProfileEmail: { name: 'email', maxLength: 350, rules: [requiredRule, emailRule] },
};

/** Changes one text of the profile. */
export default function EditFieldScreen() {
  const { routeName, back, navigate } = useNavigation();
  const { name, maxLength, rules } = editors[routeName as Route];
  const { fullname, username, bio } = useSelector((state) => state.myProfile.profile) ?? {};
  const email = useSelector(({ auth }) => auth.user?.email);
  const shown = (text?: string) => (text && name === 'username' ? `@${text}` : text);
  const initial = shown({ name: fullname, username, bio, email }[name]);
  const left = shown(useUndelivered('profile', name));
  const { save, isBusy } = useProfileSaving();
  const [send, isChecking] = useCommand({ tells: true });
  const { texts, field, submit } = useForm<'text'>(
    { text: rules },
    async ({ text }) => {
      if (text === (initial ?? '')) return back();
      if (name === 'email') {
        // The address counts once the code is given that is sent there.
        const onConfirm = () => void navigate('MyProfile');
        return send(myProfile.validateEmail({ source: 'editEmail', email: text, onConfirm }));
      }
      const value = name === 'username' ? formatUsername(text) : text;
      if (await save({ [name]: value })) back();
    },
    { text: left ?? initial },
  );

  const Field = name === 'email' ? InputEmail : Input;
  const helper = trans(`editProfile.${name}.helper`, { count: maxLength });
  return (
    <EditorPage onSubmit={submit} busy={isBusy || isChecking}>
      {name === 'bio' ? (
        <TextArea
          autoFocus
          placeholder={trans('editProfile.bio.label')}
          maxLength={maxLength}
          helper={helper}
          value={texts.text}
          onChangeText={field('text').onChangeText}
          textAreaWrapperStyle={styles.bio}
        />
      ) : (
        <Field
          autoFocus
          types="underlined"
          label={trans(`editProfile.${name}.label`)}
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={maxLength}
          helper={helper}
          {...field('text')}
        />
      )}
    </EditorPage>
  );
}

// It begins where the names of the other fields do.
const styles = StyleSheet.create({ bio: { marginTop: 0 } });
