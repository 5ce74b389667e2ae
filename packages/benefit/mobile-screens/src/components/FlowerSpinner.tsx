import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';

interface FlowerSpinnerProps {
  styleSpinner?: StyleProp<ViewStyle>;
  size?: number;
  /** Without one there is nothing to see. */
  color?: string;
}

export const FlowerSpinner = ({ styleSpinner, size = 30, color = '' }: FlowerSpinnerProps) => (
  <View style={styleSpinner}>
    {color !== '' && <ActivityIndicator accessibilityLabel="Carregando" size={size} color={color} />}
  </View>
);
