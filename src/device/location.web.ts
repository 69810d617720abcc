import type * as phone from './location';

export const findPosition: typeof phone.findPosition = () =>
  new Promise((resolve) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      (failure) => {
        console.warn(new Date().toISOString(), failure.message);
        resolve(null);
      },
      { enableHighAccuracy: true, timeout: 10_000, maximumAge: 3_000 },
    ),
  );
