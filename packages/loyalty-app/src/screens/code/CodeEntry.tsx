import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { formatTime } from '../../core/formats';
import { navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Header } from '../../kit/Header';
import { Link } from '../../kit/Link';
import { MessageBar } from '../../kit/MessageBar';
import { scene } from '../../kit/picture';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';
import { useKeyboardVisibility } from '../../kit/useKeyboardVisibility';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useWayBack } from '../../routes/useWayBack';
import { useSelector } from '../../store/store';
import { OTPInputField } from './OTPInputField';
import { useCodeCheck } from './useCodeCheck';
import { type HeldRequest, useHeldRequest } from './useHeldRequest';
import { useMaskedPhone } from './useMaskedPhone';

const CODE_LENGTH = 6;
const Picture = scene('mobile-alt', 'lock');

/** A change of the member's record may ask for a code when nobody expects one. */
function purposeOf({ updateMemberData }: HeldRequest): string {
  if (!updateMemberData) return '';
  return 'AcceptFacebookPolicy_c' in updateMemberData
    ? ' para confirmar sua resposta sobre as redes sociais'
    : ' para confirmar a alteração do seu cadastro';
}

interface CodeEntryProps extends HeldRequest {
  /** The code before this one was refused. */
  wasWrong: boolean;
  isInFront: () => boolean;
}

export function CodeEntry({ wasWrong, isInFront, ...held }: CodeEntryProps) {
  const { fraudValidationOrigin: origin } = held.fraudInfo;
  const { check, channel, isBlocked, waitSeconds, follow, unblock, resendCode } = useCodeCheck(
    held.fraudInfo,
    isInFront,
  );
  const send = useHeldRequest(held, isInFront);
  const hasVoice = useSelector(state => state.configFeatureReducer.configFeature.enabledVoiceOnMFA);
  const { trackLogEvent, trackScreenView, analyticsZQEvent } = useAnalytics();
  const phone = useMaskedPhone(origin);
  const { isKeyboardVisible } = useKeyboardVisibility();
  const { brands, greys } = useThemeContext().theme.colorsZolt;
  const [code, setCode] = useState('');
  const [status, setStatus] = useState<'default' | 'error'>(wasWrong ? 'error' : 'default');
  const [isSending, setIsSending] = useState(false);
  const leave = useWayBack(isSending);

  const page = origin === 'redemption' ? 'confirmar-troca-mfa' : 'codigo-de-verificacao';
  useEffect(() => void trackScreenView('page_view', page), [trackScreenView, page]);
  const clock = formatTime([Math.floor(waitSeconds / 60), waitSeconds % 60]);

  const type = (next: string) => {
    setCode(next);
    setStatus('default');
  };

  const submit = async () => {
    setIsSending(true);
    const refusal = await send({
      MFA_Code: code,
      MFA_Token: check.token,
      MFA_TransactionID: check.transactionID,
      Capability: channel,
    }).finally(() => setIsSending(false));
    if (!refusal) return;
    setStatus('error');
    follow(refusal);
  };

  const askAgain = () => {
    void trackLogEvent(page, 'clique:link', 'reenviar-codigo');
    void analyticsZQEvent('interaction', {
      eventCategory: 'cadastro_zolt',
      eventAction: 'clicou',
      eventLabel: 'reenviar_codigo',
    });
    setStatus('default');
    if (hasVoice) navigate('ResendCode', { resendCode, origin });
    else void resendCode('sms');
  };

  const openHelp = () => {
    void trackLogEvent(page, 'clique:botao', 'precisa-de-ajuda');
    void analyticsZQEvent('interaction', {
      eventCategory: 'mais_informacoes',
      eventAction: 'clicou',
      eventLabel: 'contato',
    });
    navigate('HelpZolt');
  };

  const head = (title: string, text: string) => (
    <View style={{ alignItems: 'center', gap: 12 }}>
      {!isKeyboardVisible && <Picture width={128} height={96} />}
      <ScreenTitle type="h3" bold align="center" colorName="black">
        {title}
      </ScreenTitle>
      <Text align="center" colorName="grey7">
        {text}
      </Text>
    </View>
  );

  if (isBlocked) {
    return (
      <View style={{ flex: 1 }}>
        <Header iconLeft={{ iconSource: 'chevron-left', onPress: leave }} />
        <ScrollView contentContainerStyle={{ gap: 24, padding: 16 }}>
          {head(
            'Você excedeu a quantidade de tentativas. 😞',
            'Tente novamente ou entre em contato com a nossa Central de Ajuda Zolt.',
          )}
          <Button
            text={`Tentar novamente em ${clock}`}
            disabled={waitSeconds > 0}
            onPress={() => {
              unblock();
              askAgain();
            }}
          />
          <Link
            text="Abrir Central de Ajuda Zolt"
            buttonStyle={{ justifyContent: 'center' }}
            onPress={() => navigate('HelpZolt')}
          />
        </ScrollView>
      </View>
    );
  }

  return (
    <View style={{ flex: 1 }}>
      <Header iconLeft={{ iconSource: 'chevron-left', onPress: leave }} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: 'space-between',
          gap: 20,
          paddingHorizontal: 16,
        }}
      >
        {head(
          'Insira o código de verificação',
          `Você recebeu um número de 6 dígitos por ${channel === 'call' ? 'ligação' : 'SMS'}${purposeOf(held)}`,
        )}
        {!isKeyboardVisible && (
          <View
            style={{
              minHeight: 72,
              alignItems: 'center',
              justifyContent: 'center',
              borderRadius: 8,
              borderBottomWidth: 2,
              borderColor: greys.silverGrey,
              backgroundColor: greys.grey1,
            }}
          >
            <Text bold colorName="grey7">
              {phone}
            </Text>
          </View>
        )}
        <OTPInputField code={code} setCode={type} maxLength={CODE_LENGTH} status={status} />
        {!isKeyboardVisible && (
          <View style={{ alignItems: 'center' }}>
            <Text align="center">{`Aguarde ${clock} para solicitar outro código`}</Text>
            <Link
              text="Reenviar código"
              disabled={waitSeconds > 0}
              buttonStyle={{ justifyContent: 'center', backgroundColor: 'transparent' }}
              textStyle={{
                color: waitSeconds > 0 ? greys.grey5 : brands.primaryDark,
                textDecorationLine: 'underline',
              }}
              onPress={askAgain}
            />
          </View>
        )}
      </ScrollView>
      <View style={{ padding: 16 }}>
        <Button
          text="Finalizar"
          iconSource="chevron-right"
          iconRight
          disabled={code.length < CODE_LENGTH}
          loading={isSending}
          onPress={() => void submit()}
        />
      </View>
      {!isKeyboardVisible && (
        <MessageBar
          status="neutral"
          icon="question-circle"
          iconColor={greys.grey5}
          text="Precisa de ajuda? <br/>Entre em contato com a Zolt"
          showIconNavigation
          onPress={openHelp}
        />
      )}
    </View>
  );
}
