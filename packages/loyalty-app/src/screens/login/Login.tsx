import { useTitleFocus } from '@zq-bc/design-system';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { hasNoNetwork } from '../../core/failures';
import { isValidCPF } from '../../core/formats';
import { goBack } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { Button } from '../../kit/Button';
import { LoadingSticks } from '../../kit/LoadingSticks';
import { useStatusBarColor } from '../../kit/StatusBarProvider';
import { Text } from '../../kit/Text';
import { TextField } from '../../kit/TextField';
import { useThemeContext, ValuePx } from '../../kit/theme';
import { useKeyboardVisibility } from '../../kit/useKeyboardVisibility';
import { platform } from '../../platform';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useAuth } from '../../providers/AuthProvider';
import { useParams } from '../../providers/ParamsProvider';
import { tellNoConnection, useSecAuth } from '../../providers/SecAuthProvider';
import type { ScreenProps } from '../../routes/family';
import { LoginHeader } from './LoginHeader';

/** As long as a CPF with its dots and its hyphen */
const COMPLETE = 14;
const TITLE = 'Olá! \nPara continuar, informe seu CPF';

/** Asks who signs in to the programme's own app. The rest happens at the identity service. */
export function Login({ route, navigation }: ScreenProps) {
  const { onGoBack, Recaptcha } = useParams();
  const { config } = useApiConfig();
  const { loginSignup } = useAuth();
  const { login, isEntering } = useSecAuth();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const { purpleStatus } = useThemeContext().theme.colorsZolt.brands;
  const { isKeyboardVisible: isKeyboardUp } = useKeyboardVisibility();
  const challenge = useRef<{ open(): void }>(null);
  const [cpf, setCpf] = useState('');
  const [invalid, setInvalid] = useState(false);
  const [loading, setLoading] = useState(false);
  useStatusBarColor(purpleStatus, 'light-content');

  const begin = useEffectEvent(() => {
    void loginSignup(config);
    void trackScreenView('page_view', 'login/cpf');
  });
  useEffect(() => begin(), []);

  const type = (text: string) => {
    const isComplete = text.length >= COMPLETE;
    setCpf(text);
    setInvalid(isComplete && !isValidCPF(text));
    if (isComplete) Keyboard.dismiss();
  };

  const refuse = () => {
    setInvalid(true);
    setLoading(false);
  };
  const goOn = async () => {
    void trackLogEvent('Login', 'Preencheu', 'CPF');
    // The challenge only says that it has failed.
    if (await hasNoNetwork()) return tellNoConnection();
    if (!challenge.current) return refuse();
    setLoading(true);
    challenge.current.open();
  };
  const signIn = async (token: string) => {
    if (token) await login(cpf, token, navigation);
    setLoading(false);
  };
  const isBusy = loading || isEntering;
  // Said once, though the form gives way while it sends.
  const title = useTitleFocus(isBusy ? '' : TITLE);
  const { APP_ID, RECAPTCHA_KEY } = platform().settings;

  return (
    <View style={{ flex: 1 }}>
      <LoginHeader onBack={route.name === 'Greeting' ? onGoBack : goBack} />
      {isBusy ? (
        <LoadingSticks />
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between', padding: 16 }}
        >
          <View>
            <Text
              ref={title}
              role="heading"
              aria-level={1}
              type="h3"
              bold
              colorName="grey8"
              style={{ marginBottom: 12 }}
            >
              {TITLE}
            </Text>
            <Text type="body1" colorName="grey6">
              Seu CPF será a sua identificação na Zolt.
            </Text>
            <View style={{ marginTop: isKeyboardUp ? 12 : ValuePx(32), marginBottom: 24 }}>
              <TextField
                label="CPF *"
                type="cpf"
                value={cpf}
                inputMode="numeric"
                autoComplete="username"
                style={{ borderRadius: 8 }}
                status={invalid ? 'error' : 'default'}
                message={invalid ? 'Dados inválidos, tente novamente' : undefined}
                onChangeText={type}
                onSubmitEditing={Keyboard.dismiss}
              />
            </View>
          </View>
          <View>
            {!isKeyboardUp && (
              <Text type="cap2" bold colorName="grey9" style={{ marginBottom: 28 }}>
                *Campos obrigatórios
              </Text>
            )}
            <Button
              text="Continuar"
              disabled={cpf.length < COMPLETE || invalid}
              onPress={() => void goOn()}
            />
          </View>
        </ScrollView>
      )}
      {isStandAlone() && Recaptcha && (
        <Recaptcha
          ref={challenge}
          siteKey={RECAPTCHA_KEY}
          baseUrl={`https://${APP_ID}`}
          size="invisible"
          onVerify={token => void signIn(token)}
          onExpire={refuse}
          onError={() => {
            void trackLogEvent('Login', 'Erro', 'CPF');
            refuse();
          }}
        />
      )}
    </View>
  );
}
