/*
 * Shows the links to the changed terms and privacy policy with one button to accept them.
 * Accepting sends the member's stored meta with terms set to true, and the page closes when that
 * succeeds. On failure the page stays open under an error dialog, so the member can try again.
 */
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { PageLink } from '../../components/basics/PageLink';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import global from '../../core/global';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { errorModals } from '../../state/dialogs/errors';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';

/** Tells that the terms have changed, and has the member accept them. */
export default function LegalScreen() {
  const dispatch = useDispatch();
  const { back } = useNavigation();
  // Read from the store so that accept can build on the current values.
  const meta = useSelector(({ myProfile }) => myProfile.meta);
  const [send, isBusy] = useCommand();
  async function accept() {
    // The spread sends the other meta values along unchanged, and terms comes last so that it
    // overrides a stored false. Going back waits for the answer: leaving earlier would close the
    // page on terms that may not have been saved.
    if (await send(myProfile.updateMeta({ ...meta, terms: true }))) back();
    else dispatch(global.error(errorModals.UNKNOWN));
  }
  return (
    <Box types="container padded align-center" style={styles.page}>
      <Image source={Images.signup} resizeMode="contain" style={styles.picture} />
      <SText cls="center">
        {trans('legal.changedLegal')}{' '}
        <PageLink text="signup.terms.termsLink" page="terminos-de-uso" />
        {trans('signup.terms.two')}
        <PageLink text="signup.terms.privacyLink" page="politica-de-privacidad" />
      </SText>
      <Box types="self-stretch">
        <RoundButton
          types="stretch semibold"
          text={trans('accept')}
          busy={isBusy}
          onPress={accept}
        />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 50, gap: 20 },
  picture: { width: 220, height: 180 },
});
