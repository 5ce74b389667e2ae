import { useCountdown } from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../core/clients';
import { statusOf } from '../../core/failures';
import { formatTime, hidePhoneNumber } from '../../core/formats';
import { navigate, startOver } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Link } from '../../kit/Link';
import { Text } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';
import { useUser } from '../../providers/UserProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { useWayBack } from '../../routes/useWayBack';
import { OTPInputField } from '../code/OTPInputField';
import { codeChannel, leadOn, type useCancellation } from './useCancellation';

const CODE_LENGTH = 6;
const SECONDS_TO_NEXT_CODE = 60;

const leave = () => startOver('Home');

/** Takes the code that the member was sent, and then has their account ended. */
export function CancelMfa({
  route,
  navigation,
}: ScreenProps<ReturnType<typeof useCancellation> | undefined>) {
  const { sendSms = leave, openIncident = leave } = route.params ?? {};
  const { MemberNumber, Phone_c } = useUser().user;
  const { greys } = useThemeContext().theme.colorsZolt;
  const [secondsLeft, restart] = useCountdown(SECONDS_TO_NEXT_CODE);
  const [code, setCode] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const [isLoading, setIsLoading] = useState(false);

  const goBackAfterwards = useWayBack(isLoading);

  const type = (next: string) => {
    setCode(next);
    setIsWrong(false);
  };

  const isRight = async () => {
    const body = { memberNumber: MemberNumber, code };
    const { data } = await apiClient.post<{ status: number }>('members/validate2fa', body, codeChannel);
    return data.status === 200;
  };

  const validateSms = async () => {
    setIsLoading(true);
    try {
      const isConfirmed = await isRight();
      if (!isConfirmed) setIsWrong(true);
      // Whoever has gone elsewhere meanwhile keeps the account.
      else if (navigation.isFocused()) await openIncident();
    } catch (failure) {
      if (statusOf(failure) === 400) setIsWrong(true);
      else leadOn('CancelAccountError', { tryAgain: leave });
    }
    setIsLoading(false);
  };

  const resend = () => {
    restart(SECONDS_TO_NEXT_CODE);
    type('');
    void sendSms();
  };

  const clock = formatTime([Math.floor(secondsLeft / 60), secondsLeft % 60]);
  return (
    <Page
      title="Cancelar conta"
      onLeave={goBackAfterwards}
      foot={
        <Button
          text="Confirmar"
          disabled={code.length < CODE_LENGTH}
          loading={isLoading}
          onPress={() => void validateSms()}
        />
      }
    >
      <View style={{ gap: 24, padding: 16 }}>
        <View style={{ gap: 8 }}>
          <Text type="h3" bold align="center">
            Insira o código de verificação
          </Text>
          <Text align="center">Enviamos por WhatsApp um código de 6 dígitos para o seu número</Text>
        </View>
        <View style={[styles.phone, { backgroundColor: greys.grey1 }]}>
          <Text bold colorName="grey7">
            {hidePhoneNumber(Phone_c)}
          </Text>
        </View>
        <OTPInputField
          code={code}
          setCode={type}
          maxLength={CODE_LENGTH}
          status={isWrong ? 'error' : 'default'}
        />
        <View>
          {secondsLeft > 0 && <Text align="center">{`Aguarde ${clock} para solicitar outro código`}</Text>}
          <Link
            text="Reenviar código"
            disabled={secondsLeft > 0 || isLoading}
            buttonStyle={styles.link}
            onPress={resend}
          />
          <Link text="Preciso de ajuda" buttonStyle={styles.link} onPress={() => navigate('HelpZolt')} />
        </View>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  phone: {
    minHeight: 74,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.15)',
  },
  link: { justifyContent: 'center', backgroundColor: 'transparent' },
});
