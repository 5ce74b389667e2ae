import { scene } from '../../kit/picture';
import { ZoltThemeDefault } from '../../kit/theme';

const { status } = ZoltThemeDefault.colorsZolt;

export const pictures = {
  Fraud: scene('lock', 'exclamation-triangle', status.error),
  IncompleteMember: scene('user', 'pencil-alt'),
  ExpiredSession: scene('mobile-alt', 'clock'),
  Maintenance: scene('cog', 'clock'),
  NewVersion: scene('mobile-alt', 'arrow-up', status.successDark),
};
