import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Images from '../../assets/images';
import { trans } from '../../core/texts/trans';

type Props = { active: boolean; opacity?: number; style?: StyleProp<ViewStyle> };

/** Covers what is loading with a white layer and the moving logo. */
export function Loading({ active, opacity = 0.8, style }: Props) {
  if (!active) return null;
  const ground = { backgroundColor: `rgba(255,255,255,${opacity})` };
  return (
    <View
      accessible
      role="progressbar"
      aria-label={trans('loading')}
      style={[styles.layer, ground, style]}
    >
      <Image source={Images.gifs.logoRed} style={styles.logo} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 50, height: 50 },
});
