/*
 * Draws a centred, tappable row with a label and a chevron below the suggestions. It holds no
 * state and leaves what a tap does to onPress; the icon takes its colour from the theme, matching
 * the label's colour name.
 */
import { KitIcon } from '../../../kit/KitIcon';
import { Text } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { useThemeContext } from '../../../kit/theme';

/** From the suggestions to all that the search finds */
export function ShowAllResults({ onPress }: { onPress: () => void }) {
  const { secondaryDark } = useThemeContext().theme.colorsZolt.brands;
  return (
    <Touchable
      onPress={onPress}
      style={{ minHeight: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 }}
    >
      <Text bold colorName="secondaryDark">
        Mostrar todos os resultados
      </Text>
      <KitIcon source="chevron-right" size={18} color={secondaryDark} />
    </Touchable>
  );
}
