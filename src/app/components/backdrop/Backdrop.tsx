import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

export interface BackdropProps {
  /** Without one, screen readers pass it by. */
  accessibilityLabel?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The dimmed area beside a card or a sheet; a tap on it usually closes them. */
export const Backdrop = (props: BackdropProps) => (
  <Pressable
    accessible={Boolean(props.accessibilityLabel)}
    importantForAccessibility={props.accessibilityLabel ? 'auto' : 'no'}
    android_disableSound
    {...props}
  />
);
