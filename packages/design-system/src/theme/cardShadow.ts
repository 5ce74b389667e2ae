import { Platform } from 'react-native';
import { convertRGBToRGBA } from './colors';
import type { Theme } from './getTheme';

/** The shadow under what floats over the page. */
export const cardShadow = (theme: Theme, color = convertRGBToRGBA(theme.colorBackground400, 0.24)) =>
  Platform.OS === 'android'
    ? { elevation: 12, shadowColor: theme.colorBackground400 }
    : { boxShadow: `0px 4px 8px ${color}` };
