import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Images from '../../assets/images';
import type { ItemLocation } from '../../core/records';
import { AreaMap } from '../../platform/AreaMap';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { BigModal } from '../dialogs/ModalFullScreen';
import { StillMap } from './StillMap';

type Props = {
  coords: ItemLocation;
  /** Says where it is when the place isn't exact. */
  address?: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

/** Where a gift or a wish is: a flag, or a circle about it so that nobody's home is given away. */
export function MapProduct({
  coords,
  address,
  width = Metrics.screenWidth,
  height = 150,
  style,
}: Props) {
  const [isOpen, setOpen] = useState(false);
  // It stays the same, or the map would leave where the member has moved it.
  const [region] = useState(() => {
    const { latitude, longitude } = coords;
    const delta = coords.delta ?? 0.0175;
    const longitudeDelta = (delta * width) / height;
    return { latitude, longitude, latitudeDelta: delta, longitudeDelta };
  });
  const { stroke, fill } = Colors.map;
  const place = {
    region,
    showsPosition: true,
    ...(coords.exact
      ? { flag: { ...coords, image: Images.mapMarkerFlag } }
      : { circle: { ...coords, radius: coords.circleRadius ?? 750, stroke, fill } }),
  };
  const close = () => setOpen(false);
  return (
    <View>
      <StillMap {...place} onPress={() => setOpen(true)} style={[{ width, height }, style]} />
      <Place
        text={coords.exact ? coords.address : address}
        style={{ ...styles.below, maxWidth: width - 2 * baseSpacing }}
      />
      <BigModal visible={isOpen} dismiss={close} closeButtonColor={Colors.black}>
        <AreaMap {...place} showsPositionButton showsCompass style={styles.whole} />
        <Place text={address} style={styles.above} />
      </BigModal>
    </View>
  );
}

function Place({ text, style }: { text?: string; style: ViewStyle }) {
  if (!text) return null;
  return (
    <View style={[styles.place, style]}>
      <Icon name="map-marker" size={16} color={Colors.darkgray} />
      <SText cls="size14 secondary" numberOfLines={1} style={styles.text}>
        {text}
      </SText>
    </View>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  whole: { flex: 1 },
  place: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    maxWidth: Metrics.screenWidth - 2 * baseSpacing,
    padding: 8,
    borderRadius: 5,
    backgroundColor: Colors.background,
    pointerEvents: 'none',
  },
  below: { left: baseSpacing, bottom: baseSpacing },
  // Beside the cross.
  above: { top: Metrics.notchPadding + 8, right: baseSpacing, maxWidth: Metrics.screenWidth - 80 },
  text: { flexShrink: 1 },
});
