import { StyleSheet, View, type ViewProps } from 'react-native';

/** Rows of a list, which reach up to the screen's edges. */
export const Rows = (props: Omit<ViewProps, 'style'>) => <View {...props} style={styles.rows} />;

const styles = StyleSheet.create({ rows: { marginHorizontal: -16 } });
