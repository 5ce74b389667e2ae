import type { ReactNode } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { baseTokens } from '../tokens/baseTokens';

const WIDEST = 640;

/** Keeps what may be wide within the app's column. */
export const inColumn: ViewStyle = { alignSelf: 'center', width: '100%', maxWidth: WIDEST };

/** On wide screens the app stands in the middle, as wide as can be read and reached. */
export const Column = ({ children }: { children?: ReactNode }) => (
  <View style={{ flex: 1, backgroundColor: baseTokens.colorBackground200 }}>
    <View style={[inColumn, { flex: 1 }]}>{children}</View>
  </View>
);

/** The window as far as the app fills it. Only what covers the whole window asks for that one itself. */
export function useColumn() {
  const window = useWindowDimensions();
  return { ...window, width: Math.min(window.width, WIDEST) };
}
