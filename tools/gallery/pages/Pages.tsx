/*
 * Shows whole pages, each in a framed box of fixed height: a form, a message, an explanation, an
 * invitation and an address picker. One Provider with an empty store surrounds them all, and every
 * callback is the same no-op, so submitting or going on leads nowhere.
 */
import { configureStore } from '@reduxjs/toolkit';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { Box } from '../../../app/components/basics/Box';
import { Explanation } from '../../../app/components/basics/Explanation';
import { MessagePage } from '../../../app/components/basics/MessagePage';
import { SText } from '../../../app/components/basics/SText';
import { FormPage } from '../../../app/components/forms/FormPage';
import { InputEmail } from '../../../app/components/forms/InputEmail';
import { AddressPicker } from '../../../app/components/maps/AddressPicker';
import { Invite } from '../../../app/components/members/Invite';
import { Sample } from './Sample';

const press = () => {};
/**
 * Gives react-redux hooks a store to find, as they throw without a Provider. Its state is always
 * an empty object, so a page that needs a slice would need a real reducer here.
 */
const store = configureStore({ reducer: () => ({}) });
/**
 * Starting point of the address picker, in decimal degrees; the negative longitude means west.
 */
const madrid = { lat: 40.4168, lng: -3.7038 };

/** Pages are as large as the screen leaves them. */
export const Pages = () => (
  <Provider store={store}>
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
    <Sample name="Explanation">
      <Box style={styles.screen}>
        <Explanation
          title="Respeto en Yorbel"
          paragraphs={['Quien regala siempre elige a quién.', 'Sé amable y puntual.']}
          button="Volver"
          onPress={press}
        />
      </Box>
    </Sample>
    <Sample name="Invite">
      <Box style={styles.screen}>
        <Invite code="LUCIA27" onEnd={press} />
      </Box>
    </Sample>
    <Sample name="AddressPicker">
      <Box style={styles.screen}>
        <AddressPicker initialAddress={madrid} onSelect={press} isInfoPanelVisible />
      </Box>
    </Sample>
  </Provider>
);

/**
 * Pages that fill their parent need a definite height, which a scrolling page doesn't give them,
 * so each gets 500 points. The border marks where the pretended screen ends.
 */
const styles = StyleSheet.create({ screen: { height: 500, borderWidth: 1 } });
