import { Pressable } from 'react-native';
import { KitIcon } from '../../kit/KitIcon';
import { useThemeContext, ValuePx } from '../../kit/theme';

interface EyeButtonProps {
  isShown: boolean;
  onPress: () => void;
  testID?: string;
}

/** Shows and hides the digits beside it. */
export function EyeButton({ isShown, onPress, testID }: EyeButtonProps) {
  const { secondary } = useThemeContext().theme.colorsZolt.brands;
  return (
    <Pressable
      role="button"
      accessibilityLabel={isShown ? 'Esconder senha' : 'Mostrar senha'}
      testID={testID}
      onPress={onPress}
      style={{ width: ValuePx(48), height: ValuePx(48), alignItems: 'center', justifyContent: 'center' }}
    >
      <KitIcon source={isShown ? 'eye' : 'eye-slash'} size={ValuePx(32)} color={secondary} />
    </Pressable>
  );
}
