import { StyleSheet } from 'react-native';
import { Box } from '../../../app/components/basics/Box';
import { MessagePage } from '../../../app/components/basics/MessagePage';
import { SText } from '../../../app/components/basics/SText';
import { FormPage } from '../../../app/components/forms/FormPage';
import { InputEmail } from '../../../app/components/forms/InputEmail';
import { Sample } from './Sample';

const press = () => {};

/** Pages are as large as the screen leaves them. */
export const Pages = () => (
  <>
    <Sample name="FormPage">
      <Box style={styles.screen}>
        <FormPage
          button="Confirmar"
          notice={<SText cls="size13 secondary center mb15">Lee esto antes</SText>}
          onSubmit={press}
        >
          <InputEmail types="underlined" label="Email" />
        </FormPage>
      </Box>
    </Sample>
    <Sample name="MessagePage">
      <Box style={styles.screen}>
        <MessagePage
          image="signupSuccess"
          title="Bienvenido a Yorbel"
          text="Cambiando tu mundo puedes cambiar el mundo"
          button="Empezar"
          onPress={press}
        />
      </Box>
    </Sample>
  </>
);

const styles = StyleSheet.create({ screen: { height: 500, borderWidth: 1 } });
