/*
 * Shows a card number and a redemption code directly on the detail screen, without a dialog.
 * ExchangeDetail uses it for partners that isLodging accepts; for others it offers a button that
 * opens a dialog.
 */
import { View } from 'react-native';
import { isStandAlone } from '../../../core/settings';
import { Button } from '../../../kit/Button';
import { Text } from '../../../kit/Text';
import { ValuePx } from '../../../kit/theme';

/** Hotels ask for the card's number and for the code, so both are there at once. */
export const isLodging = (partner?: string) => partner === 'Hostra';

/**
 * The text is selectable, so the member can also copy it by hand.
 */
function Code({ label, code }: { label: string; code: string }) {
  return (
    <View style={{ gap: 4, marginBottom: 16 }}>
      <Text type="body2" colorName="grey5">
        {label}
      </Text>
      <Text selectable bold type="h4" colorName="primaryDark">
        {code}
      </Text>
    </View>
  );
}

/**
 * Either code may be missing, and its block is then left out.
 */
interface CodesProps {
  serialNumber?: string | null;
  copyCode?: string | null;
  /**
   * Called from the stand-alone app alone, where the redemption code is itself a button.
   */
  onCopy: () => void;
}

export function Codes({ serialNumber, copyCode, onCopy }: CodesProps) {
  // The card number looks the same in both modes. The two conditions on copyCode exclude each
  // other, so the redemption code appears once.
  return (
    <View style={{ padding: 16 }}>
      {serialNumber && <Code label="Número do Cartão" code={serialNumber} />}
      {copyCode && !isStandAlone() && <Code label="Código de Resgate" code={copyCode} />}
      {copyCode && isStandAlone() && (
        <>
          <Text type="body2" colorName="grey5">
            Código de Resgate
          </Text>
          <Button
            text={copyCode}
            accessibilityHint="Copia o código"
            buttonBackgroundColor="primaryLight"
            iconRight
            iconSource="copy"
            iconRightStyle={{ position: 'absolute', right: ValuePx(14) }}
            style={{ marginTop: 4, marginBottom: ValuePx(32) }}
            onPress={onCopy}
          />
        </>
      )}
    </View>
  );
}
