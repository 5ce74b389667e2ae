const EARTH_RADIUS = 6_371_000;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres along the earth's surface between two points in degrees. */
export function calculateDistance(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
): number {
  const height = Math.sin(radians(latitude2 - latitude1) / 2) ** 2;
  const width = Math.sin(radians(longitude2 - longitude1) / 2) ** 2;
  const a = height + Math.cos(radians(latitude1)) * Math.cos(radians(latitude2)) * width;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(Math.min(1, a)));
}
