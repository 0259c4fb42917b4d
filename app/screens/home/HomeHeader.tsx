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
    <Box types="row align-stretch">
      <Touchable
        onPress={() => navigate('Profile')}
        aria-label={trans('profile.myProfile')}
        style={styles.face}
      >
        <Image source={{ uri: smallFaceOf(member) }} style={styles.picture} />
      </Touchable>
      <Touchable onPress={() => navigate('Levels')} style={styles.karma}>
        <KarmaBadge
          karmaLevel={karmaLevel}
          availableBalance={availableBalance}
          foldedBy={gap + (faceSize + Metrics.scale.horizontal(30)) / 2}
        />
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

const faceSize = 39;
const gap = 10;
const styles = StyleSheet.create({
  // The karma unfolds from behind it.
  face: {
    zIndex: 1,
    justifyContent: 'center',
    paddingLeft: Metrics.grid.baseSpacing,
    paddingRight: gap / 2,
  },
  karma: { justifyContent: 'center', paddingLeft: gap / 2 },
  picture: {
    ...BasicStyles.sizeRounded(faceSize, 'cover', true),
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
