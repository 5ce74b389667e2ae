import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { ModalView } from '../../kit/ModalView';
import { Text } from '../../kit/Text';
import { TextField } from '../../kit/TextField';
import { useThemeContext, ValuePx } from '../../kit/theme';

interface CouponDialogProps {
  data: { copyCode?: string };
  visible: boolean;
  closeModal: () => void;
  handleContinue: (code: string) => void;
}

/** Takes a discount coupon for the bag. The programme has no service for them yet, so only the gallery opens it. */
export function Dialog({ data, visible, closeModal, handleContinue }: CouponDialogProps) {
  const { colorsZolt, typography } = useThemeContext().theme;
  const [code, setCode] = useState(data.copyCode ?? '');
  const { size, lineHeight } = typography.h3;
  return (
    <ModalView visible={visible} titleHeader="Adicionar cupom" closeHeader onClose={closeModal}>
      <View style={{ paddingHorizontal: 16, paddingBottom: 16 }}>
        <Text type="body1" colorName="grey8" style={{ marginTop: 16, marginBottom: 24 }}>
          Insira um cupom de desconto válido
        </Text>
        <TextField
          accessible
          label="Cupom de desconto"
          value={code}
          onChangeText={setCode}
          style={{
            marginBottom: 32,
            textAlign: 'center',
            fontWeight: 'bold',
            fontSize: ValuePx(size),
            lineHeight: ValuePx(lineHeight),
            color: colorsZolt.brands.primaryDark,
          }}
        />
        <Button
          text="Adicionar Cupom"
          buttonBackgroundColor="primaryLight"
          style={{ marginTop: 32 }}
          disabled={!code.trim()}
          onPress={() => handleContinue(code.trim())}
        />
      </View>
    </ModalView>
  );
}
