import { type SwitchProps, Switch as SystemSwitch } from 'react-native';
import { useTheme } from '~/app/core/theme';

/** An on/off toggle in the brand's colours. */
export function Switch(props: SwitchProps) {
  const { color } = useTheme();
  return (
    <SystemSwitch
      trackColor={{ false: color.disabled, true: color.secondary }}
      thumbColor={color.white}
      {...{ activeThumbColor: color.white }}
      {...props}
    />
  );
}
