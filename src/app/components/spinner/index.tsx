import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';

/** A spinner in the brand's colour, for what isn't ready yet. */
export function Spinner(props: ActivityIndicatorProps) {
  return (
    <ActivityIndicator
      color={useTheme().color.secondary}
      accessibilityLabel={Localized.strings.general.loading}
      {...props}
    />
  );
}
