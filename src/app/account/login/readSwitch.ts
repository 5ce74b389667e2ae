import { type BooleanKey, isOn } from '~/app/core/remote-config';
import type { LoginRoute } from './loginParams';

/** A remote-config switch of a login page. One that was opened directly reads none, and keeps to `otherwise`. */
export const readSwitch = ({ params }: LoginRoute, key: BooleanKey, otherwise: boolean): boolean =>
  params?.navigateFromProvider ? isOn(key) : otherwise;
