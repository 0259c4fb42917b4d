import { useDispatch } from 'react-redux';
import { SText } from '../../components/basics/SText';
import { FormPage } from '../../components/forms/FormPage';
import { Input } from '../../components/forms/Input';
import { useForm } from '../../components/forms/useForm';
import auth from '../../state/auth';

/** For developers: signs in as the member whom a network knows by an id. */
export default function ForceLoginScreen() {
  const dispatch = useDispatch();
  const { field, submit } = useForm({ google: [], facebook: [] }, ({ google, facebook }) => {
    if (google) dispatch(auth.forceLogin('google', google));
    else if (facebook) dispatch(auth.forceLogin('facebook', facebook));
  });
  const look = { types: 'underlined', autoCapitalize: 'none' } as const;
  return (
    <FormPage button="Go!" onSubmit={submit}>
      <SText cls="size20 semibold mb30">Force login</SText>
      <Input {...look} label="Google" {...field('google')} />
      <Input {...look} label="Facebook" {...field('facebook')} />
    </FormPage>
  );
}
