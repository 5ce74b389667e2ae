import { ScrollView, View, type ViewProps } from 'react-native';

export interface ContainerProps extends ViewProps {
  /** Lets the content reach both edges. */
  fill?: boolean;
}

/** The white body of a screen, which scrolls. */
export const Container = ({ fill = false, style, children, ...box }: ContainerProps) => (
  <View {...box} style={[{ flex: 1, paddingHorizontal: fill ? 0 : 16, backgroundColor: '#FFFFFF' }, style]}>
    <ScrollView showsVerticalScrollIndicator={false}>{children}</ScrollView>
  </View>
);
