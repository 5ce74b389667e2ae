import { Platform } from 'react-native';

/** A font by its name. Until a browser has it, or if it never comes, the text stands in a face of the same kind. */
export const fontStack = (name: string): string =>
  Platform.select({ web: `"${name}", sans-serif`, default: name });
