import { KitIcon } from './KitIcon';
import { Touchable } from './Touchable';
import { useThemeContext, ValuePx } from './theme';

export interface ToggleHeaderProps {
  /** Whether the section is open. */
  state: boolean;
  handlePress: () => void;
}

/** Opens and closes a section. */
export function ToggleHeader({ state, handlePress }: ToggleHeaderProps) {
  const { backgrounds, brands } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable
      aria-expanded={state}
      accessibilityLabel={state ? 'Recolher' : 'Expandir'}
      hitSlop={10}
      onPress={handlePress}
      style={{
        width: ValuePx(24),
        height: ValuePx(24),
        marginTop: ValuePx(16),
        alignSelf: 'center',
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: ValuePx(50),
        backgroundColor: backgrounds.lightDefault,
      }}
    >
      <KitIcon
        source={state ? 'sort-up' : 'sort-down'}
        size={ValuePx(18)}
        color={brands.secondary}
        style={{ top: state ? '10%' : '-10%' }}
      />
    </Touchable>
  );
}
