/// <reference types="expo/types/global" />
import { Asset } from 'expo-asset';
import leaflet, { type LatLngExpression, type Map as LeafletMap } from 'leaflet';
import './leafletMap.css';
import type { AreaMapProps } from './AreaMap';
import type { Region } from './region';
import { places } from './spanishPlaces';

/** One layer of names, each written once. */
function names(list: [string, LatLngExpression][]) {
  const markers = [...new Map(list)].map(([html, position]) => {
    const icon = leaflet.divIcon({ html, className: '', iconSize: [120, 16] });
    return leaflet.marker(position, { icon, interactive: false, keyboard: false });
  });
  return leaflet.layerGroup(markers);
}

/** The names of places stand in for streets: without tiles the map needs no network. */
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
  const districts = names(places.map(({ name, position }) => [name, position]));
  const towns = names(places.map(({ town, position }) => [town, position]));
  map.on('zoomend', () => {
    const zoom = map.getZoom();
    for (const layer of [districts, towns]) layer.remove();
    // From farther away they would all lie in one heap.
    if (zoom > 5) (zoom > 11 ? districts : towns).addTo(map);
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
