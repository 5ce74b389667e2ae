import { Announced } from '@zq-bc/design-system';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { KitIcon } from '../../kit/KitIcon';
import { CardText } from './CardText';
import { TOTAL_PIN_NUMBERS } from './environment';
import type { CardStyles } from './styles';
import { useWave } from './useWave';

interface PinViewerDisplayProps {
  styles: CardStyles;
  pin?: string;
  isVisible: boolean;
  isLoading: boolean;
  onVisibilityRequest: () => void;
}

function Dots({ styles, animate }: { styles: CardStyles; animate: boolean }) {
  const heightOf = useWave({ isRunning: animate, count: TOTAL_PIN_NUMBERS, step: 200 });
  return (
    <View aria-hidden style={layout.digits}>
      {Array.from({ length: TOTAL_PIN_NUMBERS }, (_, index) => {
        const transform = animate ? [{ translateY: heightOf(index, [0, -5]) }] : [];
        const backgroundColor = styles.themeAccentColor.color;
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        return <Animated.View key={index} style={[layout.dot, { backgroundColor, transform }]} />;
      })}
    </View>
  );
}

const Pin = ({ styles, pin = '' }: { styles: CardStyles; pin?: string }) => (
  <Announced isChange>
    <View accessible role="img" aria-label={pin} style={layout.digits}>
      {[...pin].map((digit, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place in the PIN
        <CardText key={index} bold size={16} style={[layout.digit, styles.themeAccentColor]}>
          {digit}
        </CardText>
      ))}
    </View>
  </Announced>
);

/** The PIN, or dots in its place, and an eye that shows it. */
export const PinViewerDisplay = ({
  styles,
  pin,
  isVisible,
  isLoading,
  onVisibilityRequest,
}: PinViewerDisplayProps) => (
  <View style={layout.row}>
    {isVisible ? <Pin styles={styles} pin={pin} /> : <Dots styles={styles} animate={isLoading} />}
    <Pressable
      role="button"
      accessibilityLabel={isVisible ? 'Esconder código.' : 'Visualizar código.'}
      aria-busy={isLoading}
      disabled={isLoading}
      hitSlop={9}
      onPress={onVisibilityRequest}
    >
      <KitIcon source={isVisible ? 'eye' : 'eye-slash'} size={26} style={styles.commonText} />
    </Pressable>
  </View>
);

const layout = StyleSheet.create({
  row: {
    width: 140,
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'center',
  },
  digits: { flexDirection: 'row', alignItems: 'center' },
  digit: { width: 24, textAlign: 'center' },
  dot: { width: 8, height: 8, marginHorizontal: 8, borderRadius: 4 },
});
