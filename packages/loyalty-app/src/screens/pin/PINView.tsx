/*
 * Draws a row of PIN_LENGTH cells with an eye button beside it. It keeps no state: the caller owns
 * the PIN and its visibility, and changes them when onEyePress is called.
 */
import { View } from 'react-native';
import { useThemeContext } from '../../kit/theme';
import { PIN_LENGTH } from '../../pin/pinRules';
import { EyeButton } from './EyeButton';
import { PINCell } from './PINCell';

interface PINViewProps {
  pin?: string;
  /**
   * While this is false the cells get a dot colour and no digit, and the row is hidden from screen
   * readers.
   */
  isVisible?: boolean;
  onEyePress: () => void;
}

/** Shows a PIN, or dots in its place. */
export function PINView({ pin = '', isVisible = false, onEyePress }: PINViewProps) {
  const { grey3 } = useThemeContext().theme.colorsZolt.greys;
  return (
    <View style={{ flexDirection: 'row' }}>
      <View aria-hidden={!isVisible} style={{ flexDirection: 'row' }}>
        {Array.from({ length: PIN_LENGTH }, (_, place) => (
          <PINCell
            // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place in the PIN
            key={place}
            testID="pin-view-item"
            {...(isVisible ? { digit: pin[place] } : { dotColor: grey3 })}
          />
        ))}
      </View>
      <EyeButton isShown={isVisible} onPress={onEyePress} />
    </View>
  );
}
