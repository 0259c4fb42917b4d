import { useDispatch } from 'react-redux';
import { MessagePage } from '../../components/basics/MessagePage';
import { trans } from '../../core/texts/trans';
import navigation from '../../state/navigation';

/** Welcomes a new member and leads on to the next step, or home. */
export default function SignupSuccessScreen() {
  const dispatch = useDispatch();
  return (
    <MessagePage
      image="signupSuccess"
      title={trans('signup.success.title')}
      text={trans('signup.success.text')}
      button={trans('signup.success.beginBtn')}
      onPress={() => dispatch(navigation.postWelcome())}
    />
  );
}
