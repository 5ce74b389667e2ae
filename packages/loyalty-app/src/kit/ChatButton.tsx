import { navigate } from '../core/navigation';
import { Illustrations } from './Illustrations';
import { Touchable } from './Touchable';
import { useThemeContext, ValuePx } from './theme';

export interface ChatButtonProps {
  /** "top" stands in a row, "bottom" floats over the screen's corner. */
  position?: string;
  /** What the chat's screen is opened with. */
  backRouteParams?: object;
}

const circle = (size: number) => ({ width: ValuePx(size), height: ValuePx(size) });

const places = {
  top: { ...circle(32), marginVertical: ValuePx(8), marginLeft: ValuePx(16) },
  bottom: { ...circle(60), position: 'absolute', bottom: ValuePx(32), right: ValuePx(32) },
} as const;

/** Opens the programme's chat. */
export function ChatButton({ position, backRouteParams }: ChatButtonProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  const size = ValuePx(position === 'top' ? 18 : 35);
  return (
    <Touchable
      accessibilityLabel="Abrir o chat"
      hitSlop={6}
      onPress={() => navigate('ChatBotPage', backRouteParams)}
      style={[
        {
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: 100,
          backgroundColor: brands.primary,
        },
        (position === 'top' || position === 'bottom') && places[position],
      ]}
    >
      <Illustrations.Chat width={size} height={size} />
    </Touchable>
  );
}
