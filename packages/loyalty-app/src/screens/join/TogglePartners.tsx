import { KitIcon } from '../../kit/KitIcon';
import { Touchable } from '../../kit/Touchable';
import { useThemeContext } from '../../kit/theme';

interface TogglePartnersProps {
  /** Whether all clubs are shown */
  state: boolean;
  handlePress: () => void;
}

export function TogglePartners({ state, handlePress }: TogglePartnersProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable
      accessibilityLabel="Outros clubes"
      aria-expanded={state}
      hitSlop={10}
      onPress={handlePress}
      style={{
        width: 24,
        height: 24,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 12,
        backgroundColor: greys.grey2,
      }}
    >
      <KitIcon source={state ? 'chevron-up' : 'chevron-down'} color={greys.grey5} />
    </Touchable>
  );
}
