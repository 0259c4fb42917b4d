import { Image, StyleSheet } from 'react-native';
import type { Picture } from '../assets/images';
import { Box } from '../components/basics/Box';
import { SText } from '../components/basics/SText';

type Props = { image: Picture; title?: string; text: string };

/** A page of an introduction. */
export function WalkthroughSlide({ image, title, text }: Props) {
  return (
    <Box types="align-center">
      <Image source={image} resizeMode="contain" style={styles.image} />
      {title && <SText cls="title mt50 ml20 mr20">{title}</SText>}
      <SText cls="text mb0">{text}</SText>
    </Box>
  );
}

const styles = StyleSheet.create({ image: { width: 250, height: 250 } });
