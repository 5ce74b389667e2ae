import { Platform } from 'react-native';

/** For what chooses between views. An iPhone says nothing of a "tab". */
export const TAB_ROLE = Platform.OS === 'ios' ? 'button' : 'tab';
