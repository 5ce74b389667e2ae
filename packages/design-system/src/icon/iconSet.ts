import icoMoonConfig from './icoMoonConfig.json';

export const ICON_LIST = icoMoonConfig.icons.map(({ properties }) => properties);
export const ICON_NAMES = ICON_LIST.map(({ name }) => name);

export { icoMoonConfig };
