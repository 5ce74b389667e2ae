import { Platform } from 'react-native';

/** Browsers have no native side that could drive an animation. */
export const useNativeDriver = Platform.OS !== 'web';
