import type { RidePoint } from './records';

/** In the woods south-west of Uppsala. */
const stable = { latitude: 59.8262, longitude: 17.5712 };
const kmInADegree = 111.195;

const [walk, trot, canter] = [5.8, 12.5, 22];

/** Minutes and km/h; three quarters of an hour in all. */
const paces = [
  [8, walk],
  [4, trot],
  [5, walk],
  [3, trot],
  [2, canter],
  [1, trot],
  [6, walk],
  [3, trot],
  [1.5, canter],
  [1.5, trot],
  [10, walk],
] as const;

function paceAt(minutes: number): number {
  let rest = minutes % 45;
  for (const [length, kph] of paces) {
    rest -= length;
    if (rest < 0) return kph;
  }
  return walk;
}

/** A winding round that ends where it began, with walk, trot and canter; the same each time. */
export function routeInTheWoods(minutes: number, secondsApart: number): RidePoint[] {
  const speeds = Array.from(
    { length: Math.round((minutes * 60) / secondsApart) },
    (_, index) => paceAt((index * secondsApart) / 60) * (1 + 0.08 * Math.sin(index * 0.7) * Math.sin(index * 0.13)),
  );
  const wholeKm = (speeds.reduce((sum, kph) => sum + kph, 0) * secondsApart) / 3600;

  let [km, north, east] = [0, 0, 0];
  const steps = speeds.map((speedKph) => {
    const stepKm = (speedKph * secondsApart) / 3600;
    km += stepKm;
    const bends = 0.7 * Math.sin(km * 3.1) + 0.45 * Math.sin(km * 9.7 + 1) + 0.25 * Math.sin(km * 31);
    const heading = (2 * Math.PI * km) / wholeKm + Math.PI + bends;
    north += stepKm * Math.cos(heading);
    east += stepKm * Math.sin(heading);
    return { speedKph, km, north, east };
  });

  // What the bends leave of a gap at the end is taken out evenly along the way.
  const places = steps.map((step) => ({
    speedKph: step.speedKph,
    north: step.north - (north * step.km) / wholeKm,
    east: step.east - (east * step.km) / wholeKm,
  }));
  return places.map((place, index) => {
    const previous = places[index - 1] ?? place;
    const [toNorth, toEast] = [place.north - previous.north, place.east - previous.east];
    return {
      latitude: stable.latitude + place.north / kmInADegree,
      longitude: stable.longitude + place.east / kmInADegree / Math.cos((stable.latitude * Math.PI) / 180),
      speedKph: Math.round(place.speedKph * 100) / 100,
      headingDeg: Math.round((Math.atan2(toEast, toNorth) * 180) / Math.PI + 360) % 360,
      accuracyM: Math.round(8 + 3 * Math.sin(index / 17)),
      deltaDistanceKm: Math.hypot(toNorth, toEast),
    };
  });
}
