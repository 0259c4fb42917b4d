import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Images, { type ImageName, imageNamed } from '../../assets/images';
import { Metrics } from '../../theme/metrics';
import { LinkButton } from './LinkButton';
import { RoundButton } from './RoundButton';
import { SText } from './SText';

interface Props {
  image: ImageName;
  title: string;
  text?: string;
  button: string;
  onPress: () => void;
  link?: string;
  onPressLink?: () => void;
  /** Throws confetti. */
  isSuccess?: boolean;
}

/** A page that encourages a member, with the button that leads on at its foot. */
export const Tip = ({
  image,
  title,
  text,
  button,
  onPress,
  link,
  onPressLink,
  isSuccess = false,
}: Props) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    {isSuccess && <Image source={Images.confetti} style={styles.confetti} />}
    <View style={styles.middle}>
      <Image source={imageNamed(image)} resizeMode="contain" style={styles.image} />
      <SText role="heading" cls="size26 semibold center mt30 mb10" style={styles.title}>
        {title}
      </SText>
      {text && <SText cls="secondary center mb20">{text}</SText>}
      {link && <LinkButton cls="accent semibold center" text={link} onPress={onPressLink} />}
    </View>
    <RoundButton types="stretch semibold pb0" text={button} onPress={onPress} />
  </ScrollView>
);

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const { screenWidth } = Metrics;
const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { flexGrow: 1, padding: baseSpacing, paddingBottom: baseSpacing + Metrics.notchPadding },
  confetti: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: screenWidth,
    height: (screenWidth * 400) / 750,
  },
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: horizontal(14),
  },
  image: { width: horizontal(300), height: horizontal(200) },
  // The longest line of a title would just miss the width of the texts.
  title: { marginHorizontal: horizontal(-14) },
});
