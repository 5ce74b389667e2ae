import { ActivityIndicator, StyleSheet } from 'react-native';
import { ZoltThemeDefault } from '../kit/ZoltThemeDefault';

/** Something is on its way. */
export const Waiting = () => (
  <ActivityIndicator
    accessibilityLabel="Carregando"
    color={ZoltThemeDefault.colorsZolt.brands.primaryDark}
    size="large"
    style={styles.wait}
  />
);

const styles = StyleSheet.create({ wait: { flex: 1 } });
