import { Platform, type TextStyle } from 'react-native';

/** An input in a frame, which shows the focus in the browser's place. */
export const bareInput: TextStyle = {
  flex: 1,
  minWidth: 0,
  padding: 0,
  ...Platform.select({ web: { outlineStyle: 'none' as 'solid' } }),
};
