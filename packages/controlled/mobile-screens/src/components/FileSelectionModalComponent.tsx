import { Button, Window, windowClosed } from '@zq-bc/design-system';
import { ScreenTitle, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface FileSelectionModalProps {
  show: boolean;
  onClose: () => void;
}

/** Asks where the prescription's photo comes from. */
export function FileSelectionModalComponent({ show, onClose }: FileSelectionModalProps) {
  const controller = useRefInject('PrescriptionFileController');
  const backgroundColor = useRefInject('Theme').get('colors.globalBackgroundWhite');
  const closeAnd = (attach: () => Promise<void>) => () => {
    onClose();
    void windowClosed().then(attach);
  };
  return (
    <Window
      aria-label="Selecione uma opção"
      transparent
      statusBarTranslucent
      visible={show}
      animationType="fade"
      onRequestClose={onClose}
    >
      <View accessibilityViewIsModal style={styles.backdrop}>
        <View style={[styles.card, { backgroundColor }]}>
          <View style={styles.close}>
            <Button
              size="small"
              styleType="icon-only"
              iconName="zqicon-dismiss"
              accessibilityLabel="Fechar"
              onPress={onClose}
            />
          </View>
          <ScreenTitle size={18}>Selecione uma opção</ScreenTitle>
          <Button
            fullWidth
            styleType="secondary"
            label="Abrir a câmera"
            onPress={closeAnd(() => controller.attachPrescriptionFromCamera())}
          />
          <Button
            fullWidth
            styleType="secondary"
            iconName="zqicon-attach"
            label="Selecionar uma foto"
            onPress={closeAnd(() => controller.attachPrescriptionFromFilesystem())}
          />
        </View>
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: 24, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  card: { gap: 16, padding: 16, borderRadius: 12 },
  close: { alignSelf: 'flex-end' },
});
