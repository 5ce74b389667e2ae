import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useRefInject } from '../container/DIProvider';

/** Something is on its way. */
export const Waiting = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ActivityIndicator
    size="large"
    accessibilityLabel="Carregando"
    color={useRefInject('Theme').get('colors.globalBrand500')}
    style={style}
  />
);
