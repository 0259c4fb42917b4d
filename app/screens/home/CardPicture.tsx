import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { pictureOf } from './cardPictures';

type Props = { image: string; imageType?: string };

/** The small picture of a card, which the back-end names by a code or an address. */
export function CardPicture({ image, imageType }: Props) {
  const picture = pictureOf(image, imageType);
  switch (picture.kind) {
    case 'photo':
      return <Image source={{ uri: picture.uri }} style={styles.photo} />;
    case 'rank':
      return <Image source={picture.source as ImageSourcePropType} style={styles.rank} />;
    case 'reactivate':
      return (
        <Box types="center-all" style={styles.symbol}>
          <Icon name="video-restart" size={30} color={Colors.red} />
        </Box>
      );
    case 'keys':
      return (
        <Box types="center-all" style={styles.keys}>
          <Image source={Images.key} resizeMode="contain" style={styles.key} />
          {picture.amount && (
            <SText cls="size10 semibold" style={styles.amount}>
              {picture.amount}
            </SText>
          )}
        </Box>
      );
    case 'symbol':
      return (
        <Image
          source={picture.source as ImageSourcePropType}
          resizeMode="contain"
          tintColor={picture.isTinted ? Colors.red : undefined}
          style={picture.isLogo ? styles.logo : styles.symbol}
        />
      );
  }
}

const { light } = BasicStyles.shadow;
const circle = (size: number) => BasicStyles.sizeRounded(size, 'cover', true);
const styles = StyleSheet.create({
  photo: { ...circle(42), borderWidth: 2, borderColor: Colors.white, ...light },
  rank: { ...circle(37), ...light },
  symbol: { width: 42, height: 42 },
  logo: { width: 40, height: 24 },
  keys: { ...BasicStyles.sizeRounded(50, undefined, true), backgroundColor: '#3DD4B4', ...light },
  key: { width: 30, height: 30 },
  amount: {
    position: 'absolute',
    right: -4,
    bottom: 0,
    minWidth: 20,
    paddingHorizontal: Metrics.scale.horizontal(5),
    borderRadius: 10,
    color: '#DAA520',
    backgroundColor: Colors.white,
    textAlign: 'center',
    ...light,
  },
});
