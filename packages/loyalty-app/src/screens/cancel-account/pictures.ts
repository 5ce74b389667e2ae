import { scene } from '../../kit/picture';
import { ZoltThemeDefault } from '../../kit/theme';

const { status } = ZoltThemeDefault.colorsZolt;

export const pictures = {
  PointsLost: scene('coins', 'exclamation-triangle', status.error),
  NoWayBack: scene('user', 'times', status.error),
};
