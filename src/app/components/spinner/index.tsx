import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTheme } from '~/app/core/theme';

/** A spinner in the brand's colour, for what isn't ready yet. */
export function Spinner(props: ActivityIndicatorProps) {
  return <ActivityIndicator color={useTheme().color.secondary} accessibilityLabel="Carregando" {...props} />;
}
