import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import { InputPassword } from '../../components/forms/InputPassword';
import { useForm } from '../../components/forms/useForm';
import global from '../../core/global';
import { trans } from '../../core/texts/trans';
import { passwordRule } from '../../core/validation';
import { useNavigation } from '../../navigation/screen';
import myProfile from '../../state/myProfile';
import { formError } from '../signIn/useRefusal';
import { EditorPage } from './EditorPage';

const rules = { password: [passwordRule], repeatPassword: [passwordRule] };

/** Sets a new password, which counts once the mailed code is given. */
export default function EditProfilePasswordScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const [send, isBusy] = useCommand({ tells: true });
  // Given up or confirmed, the password is not kept.
  useEffect(() => () => void dispatch(myProfile.cleanEditProfile()), [dispatch]);

  const { field, submit } = useForm(rules, ({ password, repeatPassword }) => {
    if (password !== repeatPassword) {
      const text = trans('continueScreen.email.passwordNotEqual');
      return dispatch(global.error(formError(text, trans('errorModal.title'))));
    }
    const onConfirm = () => void navigate('MyProfile');
    dispatch(myProfile.update({ password }));
    return send(myProfile.validatePassword({ source: 'editPassword', onConfirm }));
  });
  const look = { types: 'underlined', autoComplete: 'new-password' } as const;
  return (
    <EditorPage onSubmit={submit} busy={isBusy}>
      <InputPassword
        {...look}
        autoFocus
        label={trans('continueScreen.email.newPassword')}
        {...field('password')}
      />
      <InputPassword
        {...look}
        label={trans('continueScreen.email.repeatNewPassword')}
        {...field('repeatPassword')}
      />
    </EditorPage>
  );
}
