import { ActivityIndicator } from 'react-native';

/** The spinner of everything that loads. */
export const Refresh = ({ color }: { color: string }) => (
  <ActivityIndicator size="small" color={color} accessibilityLabel="Carregando" />
);
