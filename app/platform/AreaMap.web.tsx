import type { Map as LeafletMap } from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import type { AreaMapProps } from './AreaMap';
import { isSameRegion, type Region } from './region';

type Leaflet = typeof import('./leafletMap') & { map: LeafletMap };
type Table = typeof import('./spanishPlaces');

export function AreaMap(props: AreaMapProps) {
  const { region, isStill = false, flag, circle, onReady, onRegionChange, onPress, style } = props;
  const box = useRef<View>(null);
  const [leaflet, setLeaflet] = useState<Leaflet>();

  const open = useEffectEvent((service: typeof import('./leafletMap'), places: Table) => {
    const map = service.openMap(box.current as unknown as HTMLElement, !isStill, places);
    service.show(map, region);
    map.on('move moveend', () => move(service.regionOf(map))).on('click', press);
    setLeaflet({ ...service, map });
    onReady?.();
    return map;
  });
  const move = useEffectEvent((next: Region) => onRegionChange?.(next));
  const press = useEffectEvent(() => onPress?.());
  useEffect(() => {
    if (!globalThis.ResizeObserver) return;
    let isGone = false;
    let map: LeafletMap | undefined;
    // As long as another screen covers it the box has no size, and a map would stay empty.
    const appearance = new ResizeObserver(async ([size]) => {
      if (!size?.contentRect.width) return;
      appearance.disconnect();
      const loaded = await Promise.all([import('./leafletMap'), import('./spanishPlaces')]);
      if (!isGone) map = open(...loaded);
    });
    appearance.observe(box.current as unknown as HTMLElement);
    return () => {
      isGone = true;
      appearance.disconnect();
      map?.remove();
    };
  }, []);

  useEffect(() => {
    if (leaflet && !isSameRegion(region, leaflet.regionOf(leaflet.map))) {
      leaflet.show(leaflet.map, region);
    }
  }, [leaflet, region]);
  useEffect(() => leaflet?.draw(leaflet.map, { flag, circle }), [leaflet, flag, circle]);

  return <View ref={box} style={[{ backgroundColor: '#e9eee5' }, style]} />;
}
