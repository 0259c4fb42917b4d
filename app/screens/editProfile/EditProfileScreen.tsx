import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { Loading } from '../../components/basics/Loading';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useForm } from '../../components/forms/useForm';
import { useUndelivered } from '../../components/forms/useTyped';
import { ListItem } from '../../components/lists/ListItem';
import { ListItemSeparator } from '../../components/lists/ListItemSeparator';
import { ListSectionHeader } from '../../components/lists/ListSectionHeader';
import { Avatar } from '../../components/members/Avatar';
import { formatUsername } from '../../core/format';
import { faceOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { useSelector } from '../../state/hooks';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { useOwnPicture } from './useOwnPicture';
import { useProfileSaving } from './useProfileSaving';

/** All of the profile on one page. */
export default function EditProfileScreen() {
  const { back, navigate } = useNavigation();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const email = useSelector(({ auth }) => auth.user?.email);
  const address = useSelector(getMainAddress);
  const { isBusy, choose } = useOwnPicture({ maxWidth: 400, isSquare: true });
  const { save, isBusy: isSaving } = useProfileSaving();
  const name = useUndelivered('profile', 'name') ?? me?.fullname;
  const username = useUndelivered('profile', 'username') ?? me?.username;
  const { texts, field, submit } = useForm(
    { name: [], username: [] },
    async (changes) => {
      if (await save(changes)) back();
    },
    { name, username },
  );
  return (
    <Box types="grow white">
      <ScrollView keyboardShouldPersistTaps="handled">
        <Touchable onPress={choose} style={styles.photo}>
          <Avatar types="big" image={{ uri: faceOf(me ?? {}) }} />
          <SText cls="grow">{trans('editProfile.editPhoto')}</SText>
          <Icon name="edit" size={20} color={Colors.red} />
        </Touchable>
        <ListSectionHeader uppercase title={trans('editProfile.profileData')} />
        <ListItem
          title={trans('editProfile.nameLabel')}
          inputData={{
            value: texts.name,
            onValueChange: field('name').onChangeText,
            autoCapitalize: 'words',
          }}
        />
        <ListItemSeparator />
        <ListItem
          title={trans('editProfile.usernameLabel')}
          inputData={{
            value: texts.username && `@${texts.username}`,
            onValueChange: (text) => field('username').onChangeText(formatUsername(text)),
            autoCapitalize: 'none',
          }}
        />
        <ListItemSeparator />
        <ListItem
          title={trans('editProfile.emailLabel')}
          text={email}
          onPress={() => navigate('EditProfileEmail')}
        />
        <ListItemSeparator />
        <ListItem
          title={trans('editProfile.addressLabel')}
          text={address?.name}
          onPress={() => navigate('EditProfileAddress')}
        />
        <Box types="pa-spacing">
          <RoundButton
            types="stretch semibold pb0"
            text={trans('editProfile.saveBtn')}
            onPress={submit}
          />
        </Box>
      </ScrollView>
      <Loading active={isBusy || isSaving} />
    </Box>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  photo: { flexDirection: 'row', alignItems: 'center', gap: baseSpacing, padding: baseSpacing },
});
