import { Animated, StyleSheet, View } from 'react-native';
import { useWave } from './useWave';

const stickColors = ['#E20092', '#1BC035', '#9341F1', '#20B4FE'];
const heights = [27, 31, 34, 35];

/** The colour of one of the upright sticks */
export function getBaseStickStyle(index: number) {
  const backgroundColor = stickColors[index];
  if (!backgroundColor) throw new Error('Style not reacheable.');
  return { backgroundColor };
}

/** The programme's sign. */
export const StaticLogo = () => (
  <View aria-hidden style={styles.row}>
    {stickColors.map((color, index) => (
      <View key={color} style={[styles.smallStick, getBaseStickStyle(index)]} />
    ))}
    <View style={[styles.diagonal, styles.smallDiagonal]} />
  </View>
);

/** The same, alive for as long as something loads. */
export function AnimatedLogo() {
  const scaleOf = useWave({ isRunning: true, count: stickColors.length, step: 100 });
  return (
    <View accessible role="progressbar" aria-label="Carregando" aria-busy style={styles.loading}>
      <View style={styles.row}>
        {heights.map((height, index) => {
          const transform = [{ scaleY: scaleOf(index, [0.6, 1]) }];
          return (
            <Animated.View
              key={height}
              style={[styles.stick, getBaseStickStyle(index), { height, transform }]}
            />
          );
        })}
        <View style={[styles.diagonal, styles.largeDiagonal]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', padding: 24 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  smallStick: { width: 2.37, height: 15.9, marginHorizontal: 1, borderRadius: 2 },
  stick: { width: 6, marginHorizontal: 2, borderRadius: 3 },
  diagonal: { position: 'absolute', backgroundColor: '#FECB44' },
  smallDiagonal: {
    width: 2.37,
    height: 24.4,
    borderRadius: 2,
    transform: [{ translateX: -1 }, { translateY: -1 }, { rotate: '66.23deg' }],
  },
  largeDiagonal: {
    width: 6,
    height: 56.26,
    borderRadius: 3,
    transform: [{ translateX: -1 }, { translateY: -4 }, { rotate: '66.23deg' }],
  },
});
