import { Platform, Switch, type SwitchProps } from 'react-native';
import { useThemeContext } from './theme';

export interface ToggleProps extends Pick<SwitchProps, 'accessibilityLabel' | 'testID' | 'style'> {
  check?: boolean;
  isDisabled?: boolean;
  onClick?: (check: boolean) => void;
}

export function Toggle({ check = false, isDisabled = false, onClick, ...control }: ToggleProps) {
  const { greys, brands } = useThemeContext().theme.colorsZolt;
  return (
    <Switch
      {...control}
      value={check}
      disabled={isDisabled}
      onValueChange={onClick}
      trackColor={{ true: brands.primary, false: greys.grey2 }}
      ios_backgroundColor={greys.grey2}
      thumbColor={greys.white}
      {...(Platform.OS === 'web' && { activeThumbColor: greys.white })}
    />
  );
}
