import { KitIcon } from './KitIcon';
import { Touchable } from './Touchable';
import { useThemeContext, ValuePx } from './theme';

/** A bare arrow back. */
export function GoBackButton({ goBackFunction }: { goBackFunction?: () => void }) {
  const { brands } = useThemeContext().theme.colorsZolt;
  return (
    <Touchable accessibilityLabel="Voltar" hitSlop={13} onPress={goBackFunction}>
      <KitIcon
        source="chevron-left"
        size={ValuePx(18)}
        color={brands.secondary}
        style={{ alignSelf: 'flex-start' }}
      />
    </Touchable>
  );
}
