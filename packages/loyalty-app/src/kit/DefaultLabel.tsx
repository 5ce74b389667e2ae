import { StyleSheet, Text, View } from 'react-native';
import { textScaling } from './Text';

export interface DefaultLabelProps {
  oneMarkerValue?: number | string;
  twoMarkerValue?: number | string;
  oneMarkerLeftPosition?: number;
  twoMarkerLeftPosition?: number;
  oneMarkerPressed?: boolean;
  twoMarkerPressed?: boolean;
}

/** The values of a range, each over its thumb. */
export const DefaultLabel = ({
  oneMarkerValue,
  twoMarkerValue,
  oneMarkerLeftPosition,
  twoMarkerLeftPosition,
  oneMarkerPressed,
  twoMarkerPressed,
}: DefaultLabelProps) => (
  <View>
    <Caption value={oneMarkerValue} position={oneMarkerLeftPosition} pressed={oneMarkerPressed} />
    <Caption value={twoMarkerValue} position={twoMarkerLeftPosition} pressed={twoMarkerPressed} />
  </View>
);

interface CaptionProps {
  value?: number | string;
  position?: number;
  pressed?: boolean;
}

function Caption({ value, position, pressed }: CaptionProps) {
  if (!Number.isFinite(value) || !Number.isFinite(position)) return null;
  return (
    <View style={[styles.caption, { left: Number(position) - 25 }, pressed && styles.pressed]}>
      <Text {...textScaling} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { position: 'absolute', bottom: 0, minWidth: 50, padding: 8, backgroundColor: '#f1f1f1' },
  pressed: { borderWidth: 2, borderColor: '#999' },
  value: { textAlign: 'center', fontSize: 11 },
});
