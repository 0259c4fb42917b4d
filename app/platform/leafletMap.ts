/// <reference types="expo/types/global" />
import { Asset } from 'expo-asset';
import leaflet, { type Map as LeafletMap, type Point } from 'leaflet';
import './leafletMap.css';
import type { AreaMapProps } from './AreaMap';
import { DrawnStreets } from './drawnStreets';
import type { Region } from './region';
import { places } from './spanishPlaces';

/** A map that needs no network: its streets are drawn, only the names of places are real. */
export function openMap(box: HTMLElement, canMove: boolean) {
  const map = leaflet.map(box, {
    attributionControl: false,
    zoomControl: false,
    dragging: canMove,
    scrollWheelZoom: canMove,
    doubleClickZoom: canMove,
    touchZoom: canMove,
    keyboard: canMove,
    boxZoom: canMove,
    zoomSnap: 0,
    maxZoom: 19,
  });
  new DrawnStreets().addTo(map);
  const names = leaflet.layerGroup().addTo(map);
  map.on('zoomend', () => {
    const zoom = map.getZoom();
    names.clearLayers();
    const written: Point[] = [];
    for (const { name, town, position } of zoom > 4 ? places : []) {
      const at = map.project(position, zoom);
      // A name that others would cover is left out.
      if (written.some(({ x, y }) => Math.abs(x - at.x) < 90 && Math.abs(y - at.y) < 18)) continue;
      written.push(at);
      const html = zoom > 11 ? name : town;
      const icon = leaflet.divIcon({ html, className: '', iconSize: [120, 16] });
      names.addLayer(leaflet.marker(position, { icon, interactive: false, keyboard: false }));
    }
  });
  return map;
}

export function regionOf(map: LeafletMap): Region {
  const [center, bounds] = [map.getCenter(), map.getBounds()];
  return {
    latitude: center.lat,
    longitude: center.lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

export function show(map: LeafletMap, region: Region) {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const [height, width] = [latitudeDelta / 2, longitudeDelta / 2];
  const zoom = map.getBoundsZoom([
    [latitude - height, longitude - width],
    [latitude + height, longitude + width],
  ]);
  map.setView([latitude, longitude], zoom);
}

/** Draws what stands on the map; gives the function that takes it away. */
export function draw(map: LeafletMap, { flag, circle }: Pick<AreaMapProps, 'flag' | 'circle'>) {
  const drawn = leaflet.layerGroup().addTo(map);
  if (flag) {
    const iconUrl = Asset.fromModule(flag.image as number).uri;
    const icon = leaflet.icon({ iconUrl, iconSize: [40, 40], iconAnchor: [0, 40] });
    leaflet.marker([flag.latitude, flag.longitude], { icon, interactive: false }).addTo(drawn);
  }
  if (circle) {
    const { latitude, longitude, radius, stroke, fill } = circle;
    const look = { weight: 1, color: stroke, fillColor: fill, fillOpacity: 1 };
    leaflet.circle([latitude, longitude], { ...look, radius, interactive: false }).addTo(drawn);
  }
  return () => void drawn.remove();
}
