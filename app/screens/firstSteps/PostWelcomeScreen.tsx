import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Icon } from '../../components/basics/Icon';
import { Touchable } from '../../components/basics/Touchable';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { useOwnPicture } from '../editProfile/useOwnPicture';

/** Asks a new member for a picture. */
export default function PostWelcomeScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const meta = useSelector(({ myProfile }) => myProfile.meta);
  const isInvited = useSelector(({ invitationCode }) => invitationCode.code !== null);
  const { face, isBusy, choose } = useOwnPicture({ maxWidth: 1080 });

  // Who is in a hurry doesn't wait for an upload.
  function goOn() {
    dispatch(myProfile.updateProfile());
    navigate(isInvited ? 'InitialPoint' : 'IntroduceInvitationCode');
    dispatch(myProfile.updateMeta({ ...meta, postWelcomeStep: 1 }));
  }
  return (
    <InteractionContainer
      {...interactions.INTERACTION_PHOTO()}
      contentTitle={trans('interactionPhoto.contentTitle')}
      text={trans('interactionPhoto.text')}
      headerComponent={
        <Touchable
          aria-label={trans('spoken.changePhoto')}
          aria-busy={isBusy}
          disabled={isBusy}
          onPress={choose}
        >
          <Image source={{ uri: face ?? undefined }} style={styles.picture} />
          {isBusy && <ActivityIndicator color={Colors.red} style={styles.busy} />}
          <View style={styles.badge}>
            <Icon name="edit" size={20} color={Colors.red} />
          </View>
        </Touchable>
      }
      buttons={[{ type: 'red', text: trans('interactionPhoto.continue'), onPress: goOn }]}
    />
  );
}

const { horizontal } = Metrics.scale;
const picture = {
  ...BasicStyles.sizeRounded(150),
  borderWidth: horizontal(7),
  borderColor: Colors.white,
};
const styles = StyleSheet.create({
  picture: { ...picture, backgroundColor: Colors.white },
  busy: { ...picture, position: 'absolute', backgroundColor: Colors.whiteFadded },
  badge: {
    ...BasicStyles.sizeRounded(44),
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.medium,
  },
});
