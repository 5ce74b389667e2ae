import { formatToThousand } from '../../core/formats';

const SUFFIX = ' zolt';

/** "12.500 zolt"; nothing for no points. */
export const showPoints = (points: string): string =>
  Number(points) > 0 ? formatToThousand(points) + SUFFIX : '';

/** The points that a field's new text stands for. Who erases a part of "zolt" wants the last digit gone. */
export function readPoints(text: string, before: string): string {
  const points = text.replace(/\D/g, '').replace(/^0+(?=\d)/, '');
  const isOnlySuffixGone = points === before && text.length > 1 && !text.includes(SUFFIX);
  return isOnlySuffixGone ? points.slice(0, -1) : points;
}
