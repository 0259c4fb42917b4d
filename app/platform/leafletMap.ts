/// <reference types="expo/types/global" />
import { Asset } from 'expo-asset';
import leaflet, { type Map as LeafletMap } from 'leaflet';
import './leafletMap.css';
import type { AreaMapProps } from './AreaMap';
import { DrawnStreets } from './drawnStreets';
import type { Region } from './region';

type Table = typeof import('./spanishPlaces');

/** A map that needs no network: its streets are drawn, only the names of places are real. */
export function openMap(box: HTMLElement, canMove: boolean, table: Table) {
  const map = leaflet.map(box, {
    attributionControl: false,
    zoomControl: false,
    dragging: canMove,
    scrollWheelZoom: canMove,
    doubleClickZoom: canMove,
    touchZoom: canMove,
    keyboard: canMove,
    boxZoom: canMove,
    // While one runs, the next change of the view would be passed over.
    zoomAnimation: canMove,
    zoomSnap: 0,
    maxZoom: 19,
  });
  new DrawnStreets({ places: table.readTable().places }).addTo(map);
  writeNames(map, table);
  return map;
}

/** What the map names: all postal codes from near, the towns from afar, and then only the large ones. */
function named({ readTable, nameOf }: Table, zoom: number) {
  const { places, towns } = readTable();
  if (zoom > 12) {
    return places.map((place) => ({ ...place, name: `${place.postalCode} ${nameOf(place)}` }));
  }
  if (zoom < 4) return [];
  // The table tells a town's size by the number of its postal codes alone.
  const large = towns.filter(([, { length }]) => length >= 2 ** (8 - zoom));
  return large.map(([, [place]]) => ({ ...place, name: nameOf(place) }));
}

function writeNames(map: LeafletMap, table: Table) {
  const names = leaflet.layerGroup().addTo(map);
  map.on('moveend', () => {
    const zoom = map.getZoom();
    const view = map.getBounds().pad(0.5);
    names.clearLayers();
    const centre = map.project(map.getCenter(), zoom);
    // The flag stands there.
    const written = [{ x: centre.x + 20, y: centre.y - 36, width: 30 }];
    for (const { name, position } of named(table, zoom)) {
      if (!view.contains(position)) continue;
      const { x, y } = map.project(position, zoom);
      const width = 6 + 6 * name.length;
      // A name that others would cover is left out.
      const isCovered = written.some(
        (one) => Math.abs(one.x - x) < (one.width + width) / 2 && Math.abs(one.y - y) < 22,
      );
      if (isCovered) continue;
      written.push({ x, y, width });
      const icon = leaflet.divIcon({
        html: name,
        className: '',
        iconSize: [120, 16],
        iconAnchor: [60, -8],
      });
      names.addLayer(leaflet.marker(position, { icon, interactive: false, keyboard: false }));
    }
  });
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
    const still = { icon, interactive: false, keyboard: false };
    leaflet.marker([flag.latitude, flag.longitude], still).addTo(drawn);
  }
  if (circle) {
    const { latitude, longitude, radius, stroke, fill } = circle;
    const look = { weight: 1, color: stroke, fillColor: fill, fillOpacity: 1 };
    leaflet.circle([latitude, longitude], { ...look, radius, interactive: false }).addTo(drawn);
  }
  return () => void drawn.remove();
}
