/*
 * Asks for a postal code and hands it to the caller when the button is pressed. The text and the
 * visibility both belong to the caller, so this window holds no state of its own. The button stays
 * disabled until the text has the nine characters of a complete code, and shows as busy while the
 * locations provider is loading.
 */
import { useEffect, useEffectEvent } from 'react';
import { Button } from '../../../kit/Button';
import { ModalView } from '../../../kit/ModalView';
import { Text } from '../../../kit/Text';
import { TextField } from '../../../kit/TextField';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useLocations } from '../../../providers/LocationsProvider';

interface AvailabilityModalProps {
  visible: boolean;
  handleVisible: (isShown: boolean) => void;
  /** "00000-000" when it is complete */
  zipCode: string;
  handleChange: (text: string) => void;
  /** Gets the digits. */
  handleVerifyCep: (postalCode: string) => void;
}

/** Asks where to look for a store that has the reward. */
export function AvailabilityModal({
  visible,
  handleVisible,
  zipCode,
  handleChange,
  handleVerifyCep,
}: AvailabilityModalProps) {
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const { loading } = useLocations();

  // The window stays mounted while hidden, so the view is reported when visible turns true, not on
  // mount. Each new opening counts as a view; typing doesn't.
  const reportShown = useEffectEvent(() => void trackScreenView('page-view', 'disponibilidade'));
  useEffect(() => {
    if (visible) reportShown();
  }, [visible]);

  const verify = () => {
    void trackLogEvent('disponibilidade', 'clique:botao', 'verificar');
    handleVerifyCep(zipCode.replace(/[^\d.\\]/g, ''));
  };
  // The caller's setter takes a flag, while the window's onClose only tells that it is to close.
  const close = () => handleVisible(false);

  return (
    <ModalView closeHeader titleHeader="Disponibilidade" visible={visible} onClose={close}>
      <Text style={{ marginBottom: 24 }}>
        Insira o CEP para verificar a disponibilidade deste item na sua região.
      </Text>
      <TextField
        type="zip-code"
        label="Informe o CEP"
        inputMode="numeric"
        autoComplete="postal-code"
        value={zipCode}
        onChangeText={handleChange}
      />
      <Button
        text="Verificar"
        loading={loading}
        disabled={zipCode.length !== 9}
        style={{ marginTop: 24 }}
        onPress={verify}
      />
    </ModalView>
  );
}
