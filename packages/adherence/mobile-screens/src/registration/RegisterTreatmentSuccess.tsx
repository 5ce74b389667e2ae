import { Button } from '@zq-bc/design-system';
import { BrandText, Illustration, ScreenTitle } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../components/Sheet';

interface RegisterTreatmentSuccessProps {
  onRegisterReminder: () => void;
  onClose: () => void;
}

/** Says that a medicine was added, and offers to be reminded of it. */
export const RegisterTreatmentSuccess = ({ onRegisterReminder, onClose }: RegisterTreatmentSuccessProps) => (
  <Sheet onClose={onClose}>
    <View style={styles.content}>
      <Illustration symbol="zqicon-pill" sign="zqicon-checkmark" />
      <ScreenTitle size={20} accessibilityLabel="medicamento adicionado!" testID="txt_med Adicionado">
        Medicamento adicionado!
      </ScreenTitle>
      <BrandText style={styles.text} testID="txt_cadastre lembrete">
        Cadastre um lembrete e seja lembrado na hora de tomar este medicamento
      </BrandText>
    </View>
    <Button
      fullWidth
      label="Cadastrar lembrete"
      iconName="zqicon-notification"
      accessibilityLabel="cadastrar lembrete botão"
      testID="btn_cadastrarLembrete"
      onPress={onRegisterReminder}
    />
    <Button
      fullWidth
      styleType="ghost"
      label="Fechar"
      accessibilityLabel="fechar botão"
      testID="btn_fechaModal"
      onPress={onClose}
    />
  </Sheet>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  text: { textAlign: 'center' },
});
