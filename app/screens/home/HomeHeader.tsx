import { Image, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { Touchable } from '../../components/basics/Touchable';
import { KarmaBadge } from '../../components/members/KarmaBadge';
import { smallFaceOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

/** The member at the left of the bar: the way to their profile and karma. */
function Member() {
  const { navigate } = useNavigation();
  const member = useSelector(({ myProfile }) => myProfile.profile);
  if (!member) return null;
  const { karmaLevel, availableBalance } = member;
  return (
    <Box types="row" style={styles.member}>
      <Touchable onPress={() => navigate('Profile')} aria-label={trans('profile.myProfile')}>
        <Image source={{ uri: smallFaceOf(member) }} style={styles.picture} />
      </Touchable>
      <Touchable onPress={() => navigate('Levels')}>
        <KarmaBadge karmaLevel={karmaLevel} availableBalance={availableBalance} />
      </Touchable>
    </Box>
  );
}

function Search() {
  const { navigate } = useNavigation();
  return (
    <NavigationBarButton
      name="magnifier-glass"
      label={trans('search.placeholder')}
      size={25}
      color={Colors.white}
      onPress={() => navigate('DiscoverProducts')}
    />
  );
}

const styles = StyleSheet.create({
  member: { gap: 10, paddingLeft: Metrics.grid.baseSpacing },
  picture: {
    ...BasicStyles.sizeRounded(39, 'cover', true),
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
});

export const homeHeader = {
  style: { height: 70 },
  headerLeft: <Member />,
  headerRight: <Search />,
};
