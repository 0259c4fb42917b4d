import { Fragment } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../components/basics/Icon';
import { Loading } from '../../components/basics/Loading';
import { Touchable } from '../../components/basics/Touchable';
import { ListItem } from '../../components/lists/ListItem';
import { ListItemSeparator } from '../../components/lists/ListItemSeparator';
import { faceOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { useHeader, useNavigation } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { useSelector } from '../../state/hooks';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { useOwnPicture } from './useOwnPicture';

/** The member's own profile, each part to be changed on a page of its own. */
export default function MyProfileScreen() {
  const { navigate } = useNavigation();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const email = useSelector(({ auth }) => auth.user?.email);
  const address = useSelector(getMainAddress);
  const { isBusy, choose } = useOwnPicture({ maxWidth: 400, isSquare: true });
  const alias = me?.username && `@${me.username}`;
  useHeader({ title: alias || '...' });
  if (!me) return null;

  const rows = [
    ['EditProfileName', 'nameLabel', me.fullname],
    ['EditProfileUsername', 'usernameLabel', alias],
    ['EditProfileBio', 'bioLabel', me.bio],
    ['EditProfileAddress', 'addressLabel', address?.status === 'valid' ? address.name : ''],
    ['EditProfileEmail', 'emailLabel', email],
    ['EditProfilePassword', 'changePassword', '•••••'],
  ] as const;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Touchable
          aria-label={trans('editProfile.editPhoto')}
          onPress={choose}
          style={styles.picture}
        >
          <Image source={{ uri: faceOf(me) }} style={styles.image} />
          <View style={styles.badge}>
            <Icon name="edit" size={22} color={Colors.red} />
          </View>
        </Touchable>
        {/* Who signs in with a network has no password. */}
        {rows.slice(0, me.isSocial ? -1 : undefined).map(([routeName, label, text], at) => (
          <Fragment key={routeName}>
            {at > 0 && <ListItemSeparator />}
            <ListItem
              title={trans(`editProfile.${label}`)}
              text={text}
              placeholder={label === 'bioLabel' ? trans('editProfile.bioPlaceholder') : undefined}
              onPress={() => navigate(routeName)}
            />
          </Fragment>
        ))}
      </ScrollView>
      <Loading active={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingBottom: 15 + Metrics.notchPadding },
  picture: { margin: Metrics.grid.baseSpacing, marginBottom: 10 },
  image: { width: '100%', aspectRatio: 1, borderRadius: 10, backgroundColor: Colors.gray },
  badge: {
    ...BasicStyles.sizeRounded(48, undefined, true),
    position: 'absolute',
    right: 12,
    bottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.medium,
  },
});
