import { Image, StyleSheet } from 'react-native';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { FormPage } from '../../components/forms/FormPage';
import { InputEmail } from '../../components/forms/InputEmail';
import { useForm } from '../../components/forms/useForm';
import { trans } from '../../core/texts/trans';
import { emailRule, requiredRule } from '../../core/validation';
import auth from '../../state/auth';
import { Metrics } from '../../theme/metrics';

/** Asks a member for the address that the network didn't give. */
export default function EmailRequestScreen() {
  const [send, isBusy] = useCommand();
  const { field, submit } = useForm({ email: [requiredRule, emailRule] }, ({ email }) =>
    send(auth.saveEmail(email)),
  );
  return (
    <FormPage
      button={trans('signup.emailRequest.button')}
      onSubmit={submit}
      busy={isBusy}
      buttonStays
    >
      <Box types="grow center">
        <Image source={Images.requestInvitation} resizeMode="contain" style={styles.picture} />
        <SText role="heading" cls="size22 semibold center mt20 mb30">
          {trans('signup.emailRequest.title')}
        </SText>
        <InputEmail
          types="underlined"
          label={trans('signup.emailRequest.inputPlaceholder')}
          {...field('email')}
        />
      </Box>
    </FormPage>
  );
}

const size = Metrics.scale.horizontal(100);
const styles = StyleSheet.create({ picture: { alignSelf: 'center', width: size, height: size } });
