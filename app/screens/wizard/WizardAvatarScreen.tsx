/*
 * Shows the member's picture and lets it be changed by a touch on it or on the link below.
 * Choosing and saving belong to the hook, which also tells when it is busy. The button of the step
 * therefore has nothing to save and only moves the wizard on.
 */
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { LinkButton } from '../../components/basics/LinkButton';
import { Touchable } from '../../components/basics/Touchable';
import { trans } from '../../core/texts/trans';
import wizard from '../../state/wizard';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { useOwnPicture } from '../editProfile/useOwnPicture';
import { ProfileStep } from './ProfileStep';

/** Asks with which picture the others will see the member. One that is chosen is kept at once. */
export default function WizardAvatarScreen() {
  const dispatch = useDispatch();
  // Being busy blocks the touch on the picture and is passed to the form as well.
  const { face, isBusy, choose } = useOwnPicture({ maxWidth: 400, isSquare: true });
  // Without a face the default picture fills the frame, so there is something to touch.
  const picture = face ? { uri: face } : Images.productDefault;
  return (
    <ProfileStep
      step="image"
      onSubmit={() => dispatch(wizard.navigateToNextIfNeeded())}
      busy={isBusy}
    >
      <Touchable
        aria-label={trans('spoken.changePhoto')}
        disabled={isBusy}
        onPress={choose}
        style={styles.frame}
      >
        <Image source={picture} style={styles.picture} />
      </Touchable>
      <LinkButton cls="accent center mt20" text={trans('wizard.edit')} onPress={choose} />
    </ProfileStep>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center' },
  picture: { ...BasicStyles.sizeRounded(200), backgroundColor: Colors.gray },
});
