import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { LinkButton } from '../../components/basics/LinkButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Modal } from '../../components/dialogs/Modal';
import { deviceHelpers } from '../../core/device';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import { Metrics } from '../../theme/metrics';

/** Asks a member who is pleased to rate the application in the store. */
export function AppRating() {
  const dispatch = useDispatch();
  const isShown = useSelector((state) => state.myProfile.showRateApp);
  function rate() {
    dispatch(myProfile.rateApp({ rating: 5, feedback: 'Valorado directo' }));
    deviceHelpers.goToStore();
  }
  const store = trans(deviceHelpers.isIOS ? 'home.appRating.iOS' : 'home.appRating.android');
  return (
    <Modal visible={isShown}>
      <Box types="row-center-top" style={styles.pictures}>
        <Image source={Images.gifts} style={styles.gifts} />
        <Image source={Images.worldTrees} style={styles.world} />
        <Image source={Images.home.star} style={styles.star} />
      </Box>
      <SText cls="size20 center mb25" style={styles.text}>
        {trans('home.appRating.experience', { store })}
      </SText>
      <RoundButton text={trans('home.appRating.rate')} onPress={rate} />
      <LinkButton
        cls="size14 center darkgray"
        text={trans('home.appRating.rateLater')}
        onPress={() => dispatch(myProfile.rateApp({ later: true }))}
      />
    </Modal>
  );
}

const { horizontal } = Metrics.scale;
const square = (size: number) => ({ width: horizontal(size), height: horizontal(size) });
const styles = StyleSheet.create({
  pictures: { marginBottom: horizontal(15) },
  gifts: {
    ...square(120),
    marginTop: horizontal(10),
    marginRight: horizontal(-70),
    transform: [{ rotate: '-40deg' }],
  },
  world: { ...square(145), marginTop: horizontal(-20), marginRight: horizontal(-70) },
  star: { ...square(115), transform: [{ rotate: '40deg' }] },
  text: { lineHeight: horizontal(28) },
});
