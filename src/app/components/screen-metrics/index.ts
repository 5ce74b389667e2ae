import { Dimensions, StatusBar } from 'react-native';

const { width, height } = Dimensions.get('screen');

/** The screen's size when the app loaded, for layouts in shares of it. */
export const ScreenMetrics = {
  width,
  height,
  wp: (share = 0) => width * share,
  hp: (share = 0) => height * share,
  marginBar: StatusBar.currentHeight,
};
