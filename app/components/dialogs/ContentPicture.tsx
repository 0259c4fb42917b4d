import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { imageNamed, type Picture } from '../../assets/images';
import type { DesignStyle } from '../../core/dialogs/dialog';
import { toScreen } from '../../theme/designStyle';
import { Metrics } from '../../theme/metrics';

interface Props {
  /** Of a picture of the application, or the address of another one. */
  name: string;
  isLocal?: boolean;
  style?: DesignStyle;
  /** The height that something else on the page needs besides the texts and the button. */
  spared?: number;
}
interface Size {
  width: number;
  height: number;
}

/** The large picture of a page. It is as large as fits, so that the round corners are its own. */
export function ContentPicture({ name, isLocal = false, style, spared = 0 }: Props) {
  const picture = isLocal ? imageNamed(name) : undefined;
  const [size, setSize] = useState<Size | null | undefined>(picture ? sizeOf(picture) : undefined);
  useEffect(() => {
    if (isLocal) return;
    Image.getSize(
      name,
      (width, height) => setSize({ width, height }),
      () => setSize(null),
    );
  }, [name, isLocal]);

  if (size === null) return null;
  // A small phone needs the rest for the texts and the button.
  const height = Math.min(horizontal(300), Metrics.screenHeight - horizontal(440 + spared));
  const scale = size && Math.min(width / size.width, height / size.height);
  return (
    <View style={[styles.room, { height }, !size && styles.awaited]}>
      {size && scale ? (
        <Image
          source={picture ?? { uri: name }}
          style={[
            styles.picture,
            { width: size.width * scale, height: size.height * scale },
            toScreen(style),
          ]}
        />
      ) : null}
    </View>
  );
}

/** Phones have to look it up, a browser's bundler gives it along. */
const sizeOf = (picture: Picture): Size =>
  typeof picture === 'number' ? Image.resolveAssetSource(picture) : picture;

const { horizontal } = Metrics.scale;
const width = horizontal(330);
const borderRadius = horizontal(10);
const styles = StyleSheet.create({
  room: { width, marginTop: horizontal(16), alignItems: 'center', justifyContent: 'center' },
  awaited: { borderRadius, backgroundColor: 'rgba(255, 255, 255, 0.15)' },
  picture: { borderRadius },
});
