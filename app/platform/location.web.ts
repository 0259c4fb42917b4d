import type { location as phone } from './location';

export const location: typeof phone = {
  async current() {
    const { coords } = await new Promise<GeolocationPosition>((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, reject),
    );
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
  find: async (text) => (await import('./spanishPlaces')).findPlaces(text),
  at: async (point) => (await import('./spanishPlaces')).placesNear(point),
};
