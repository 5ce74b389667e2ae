import { Button } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { View } from 'react-native';

interface HeaderCloseProps {
  /** Presses count for nothing; the button keeps its look. */
  disabled?: boolean;
  /** Where it leads, when not back. */
  navigateTo?: () => void;
}

/** The bar of a screen that can only be left. */
export function HeaderClose({ disabled, navigateTo }: HeaderCloseProps) {
  const navigator = useRefInject('Navigator');
  const close = () => {
    if (disabled) return;
    if (navigateTo) navigateTo();
    else navigator.goBack();
  };
  return (
    <View style={{ alignItems: 'flex-end', padding: 4 }}>
      <Button
        styleType="black-icon-only"
        iconName="zqicon-dismiss"
        testID="btn_Fechar"
        accessibilityLabel="Clique para fechar"
        onPress={close}
      />
    </View>
  );
}
