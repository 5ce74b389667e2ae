import { Platform, type StyleProp, StyleSheet, TouchableHighlight, View, type ViewStyle } from 'react-native';

export interface DefaultMarkerProps {
  enabled?: boolean;
  pressed?: boolean;
  markerStyle?: StyleProp<ViewStyle>;
  pressedMarkerStyle?: StyleProp<ViewStyle>;
  disabledMarkerStyle?: StyleProp<ViewStyle>;
}

/** The thumb of a slider for a range. */
export const DefaultMarker = ({
  enabled = false,
  pressed = false,
  markerStyle,
  pressedMarkerStyle,
  disabledMarkerStyle,
}: DefaultMarkerProps) => (
  <TouchableHighlight>
    <View
      style={
        enabled
          ? [styles.thumb, markerStyle, pressed && [styles.pressed, pressedMarkerStyle]]
          : [styles.thumb, styles.disabled, disabledMarkerStyle]
      }
    />
  </TouchableHighlight>
);

const circle = (size: number) => ({ width: size, height: size, borderRadius: size });

const styles = StyleSheet.create({
  thumb: Platform.select<ViewStyle>({
    android: { ...circle(12), backgroundColor: '#0D8675' },
    default: {
      ...circle(30),
      borderWidth: 1,
      borderColor: '#DDDDDD',
      backgroundColor: '#FFFFFF',
      boxShadow: '0px 3px 1px rgba(0, 0, 0, 0.2)',
    },
  }),
  pressed: Platform.select<ViewStyle>({ android: circle(20), default: {} }),
  disabled: { backgroundColor: '#d3d3d3' },
});
