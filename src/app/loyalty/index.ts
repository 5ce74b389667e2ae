export { StatusCode, ZOLT_CONSTS, ZoltOneClickType, ZoltRemoteConfig } from './codes';
export { toMemberArea, toProgramme } from './toProgramme';
export { ZoltProvider } from './ZoltProvider';
