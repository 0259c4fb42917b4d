import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { type ImageName, imageNamed } from '../../assets/images';
import { Metrics } from '../../theme/metrics';
import { RoundButton } from './RoundButton';
import { SText } from './SText';

interface Props {
  image: ImageName;
  title: string;
  text: string;
  button: string;
  onPress: () => void;
  /** What stands under the button, such as a link. */
  children?: ReactNode;
}

/** A page that tells one thing and leads on with one button. */
export function MessagePage({ image, title, text, button, onPress, children }: Props) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Image source={imageNamed(image)} resizeMode="contain" style={styles.image} />
      <SText role="heading" cls="size22 semibold center mt20 mb10">
        {title}
      </SText>
      <SText cls="secondary center mb20">{text}</SText>
      <RoundButton types="semibold small-padded" text={button} onPress={onPress} />
      {children}
    </ScrollView>
  );
}

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: horizontal(30),
  },
  image: { width: horizontal(300), height: horizontal(200) },
});
