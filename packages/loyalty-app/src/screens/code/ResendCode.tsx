import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { Radio } from '../../kit/Radio';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import type { Channel } from './useCodeCheck';
import { useMaskedPhone } from './useMaskedPhone';

interface ResendCodeParams {
  resendCode: (channel: Channel, closesChoice: boolean) => Promise<void>;
  origin: string;
}

const channels: [key: Channel, text: string][] = [
  ['sms', 'SMS para: '],
  ['call', 'Ligação para: '],
];

/** How the next code is to come */
export function ResendCode({ route }: ScreenProps<ResendCodeParams>) {
  const { resendCode, origin } = route.params;
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const phone = useMaskedPhone(origin);
  const [selectedChannel, setSelectedChannel] = useState<Channel>('sms');
  const isReported = origin === 'redemption';

  useEffect(() => {
    if (isReported) void trackScreenView('page_view', 'confirmar-troca-mfa/reenviar-codigo');
  }, [isReported, trackScreenView]);

  const resend = () => {
    if (isReported) {
      void trackLogEvent(
        'confirmar-troca-mfa:reenviar-codigo',
        'clique:botao',
        `${selectedChannel}:reenviar-codigo`,
      );
    }
    void resendCode(selectedChannel, true);
  };

  return (
    <Page
      title="Reenviar código"
      foot={<Button text="Reenviar código" iconSource="chevron-right" iconRight onPress={resend} />}
    >
      <View style={{ gap: 24, padding: 16 }}>
        <Text type="h4">Selecione como você quer receber código de verificação:</Text>
        <View role="radiogroup" style={{ gap: 24 }}>
          {channels.map(([key, text]) => (
            <Radio key={key} checked={selectedChannel === key} onPress={() => setSelectedChannel(key)}>
              <Text bold={selectedChannel === key} style={{ flexShrink: 1, marginLeft: 12 }}>
                {text + phone}
              </Text>
            </Radio>
          ))}
        </View>
        {selectedChannel === 'call' && (
          <Text type="body2" colorName="grey5">
            Não esqueça de anotar ou memorizar o código de 6 digitos que será falado pelo telefone (em
            português).
          </Text>
        )}
      </View>
    </Page>
  );
}
