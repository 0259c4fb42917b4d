/*
 * Puts one sentence with two page links above a pair of buttons for cancelling and accepting. The
 * sentence is pieced together from translated parts, in the order text, link, text, link, so a
 * translation has to read well in that order.
 */
import { StyleSheet } from 'react-native';
import { Box } from '../components/basics/Box';
import { PageLink } from '../components/basics/PageLink';
import { RoundButton } from '../components/basics/RoundButton';
import { SText } from '../components/basics/SText';
import { Modal } from '../components/dialogs/Modal';
import { trans } from '../core/texts/trans';

interface Props {
  visible?: boolean;
  /**
   * Shared by the dialog itself, the cancel button and the onLeave of both links.
   */
  dismiss?: () => void;
  /**
   * Called by the accept button alone. Nothing here closes the dialog afterwards, so the caller
   * has to do it.
   */
  accept: () => void;
}

/** Asks for agreement with the terms, which can be read first. */
export const ModalLegal = ({ visible, dismiss, accept }: Props) => (
  <Modal visible={visible} dismiss={dismiss} title={trans('signup.terms.title')}>
    <SText cls="size14 secondary center">
      {trans('signup.terms.one')}
      <PageLink small text="signup.terms.termsLink" page="terminos-de-uso" onLeave={dismiss} />
      {trans('signup.terms.two')}
      <PageLink
        small
        text="signup.terms.privacyLink"
        page="politica-de-privacidad"
        onLeave={dismiss}
      />
    </SText>
    <Box types="row self-stretch" style={styles.buttons}>
      <Box types="grow">
        <RoundButton types="outline stretch pb0" text={trans('cancel')} onPress={dismiss} />
      </Box>
      <Box types="grow">
        <RoundButton types="stretch pb0" text={trans('accept')} onPress={accept} />
      </Box>
    </Box>
  </Modal>
);

const styles = StyleSheet.create({ buttons: { gap: 12, marginTop: 20 } });
