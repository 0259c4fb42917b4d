import { useEffect, useRef } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import MapView, { Circle, Marker } from 'react-native-maps';
import type { Point } from './location';
import { isSameRegion, type Region } from './region';

export interface AreaMapProps {
  /** What the map shows; it moves when this changes. */
  region: Region;
  /** It can't be moved, zoomed or turned. */
  isStill?: boolean;
  showsPosition?: boolean;
  showsPositionButton?: boolean;
  showsCompass?: boolean;
  /** A picture of 40 by 40 whose lower left corner stands on the point. */
  flag?: Point & { image: ImageSourcePropType };
  /** The radius is in metres. */
  circle?: Point & { radius: number; stroke: string; fill: string };
  onReady?: () => void;
  /** Each change while the map moves, and its end. */
  onRegionChange?: (region: Region) => void;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function AreaMap({
  region,
  isStill = false,
  showsPosition = false,
  showsPositionButton = false,
  showsCompass = false,
  flag,
  circle,
  onReady,
  onRegionChange,
  onPress,
  style,
}: AreaMapProps) {
  const map = useRef<MapView>(null);
  const shown = useRef(region);
  const change = (next: Region) => {
    shown.current = next;
    onRegionChange?.(next);
  };
  useEffect(() => {
    if (!isSameRegion(region, shown.current)) map.current?.animateToRegion(region);
  }, [region]);

  return (
    <MapView
      ref={map}
      initialRegion={region}
      // Android's would be dark while the phone is set to dark.
      userInterfaceStyle="light"
      scrollEnabled={!isStill}
      zoomEnabled={!isStill}
      rotateEnabled={!isStill}
      pitchEnabled={false}
      showsUserLocation={showsPosition}
      showsMyLocationButton={showsPositionButton}
      showsCompass={showsCompass}
      onMapReady={onReady}
      onRegionChange={change}
      onRegionChangeComplete={change}
      onPress={onPress}
      style={style}
    >
      {flag && (
        <Marker coordinate={flag} anchor={{ x: 0, y: 1 }} centerOffset={{ x: 20, y: -20 }}>
          <Image source={flag.image} style={{ width: 40, height: 40 }} />
        </Marker>
      )}
      {circle && (
        <Circle
          // The map draws a changed circle wrongly: it gets a new one.
          key={circle.latitude + circle.longitude + circle.radius}
          center={circle}
          radius={circle.radius}
          strokeWidth={1}
          strokeColor={circle.stroke}
          fillColor={circle.fill}
        />
      )}
    </MapView>
  );
}
