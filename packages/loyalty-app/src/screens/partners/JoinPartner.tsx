import { useRef, useState } from 'react';
import { View } from 'react-native';
import { isValidCPF } from '../../core/formats';
import { navigate } from '../../core/navigation';
import { ImageCustom } from '../../kit/ImageCustom';
import { ListCard } from '../../kit/ListCard';
import { Text } from '../../kit/Text';
import { TextField } from '../../kit/TextField';
import { platform } from '../../platform';
import { useAuth } from '../../providers/AuthProvider';
import { useParams } from '../../providers/ParamsProvider';
import { useUser } from '../../providers/UserProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { JoinZoltRegisterDialog, type RegisterNotice } from './JoinZoltRegisterDialog';
import { brandQuestions, type JoinedBrand, toColor } from './onlineBrand';
import { RuleList, ShopLink } from './RuleList';

const DIGITS = 11;

type Notice = 'clientPreRegister' | 'clientNotRegistered' | 'error';

const notices: Record<string, Notice | undefined> = {
  CUSTOM_MEM_STATUS_PRECADASTRO: 'clientPreRegister',
  ORA_MEM_STATUS_POT_FRAUD: 'error',
};

/** A shop on the web, where members earn points when they come from here. */
export function JoinPartner({ route, navigation }: ScreenProps<{ partner: JoinedBrand }>) {
  const { partner } = route.params;
  const { isLogged } = useAuth();
  const { getMemberStatus: findStatus } = useUser();
  const { Recaptcha } = useParams();
  const { RECAPTCHA_KEY, APP_ID } = platform().settings;
  const challenge = useRef<{ open(): void }>(null);
  const [cpf, setCpf] = useState('');
  const [loading, setLoading] = useState(false);
  const [notice, setNotice] = useState<Notice>('error');
  const [visible, setVisible] = useState(false);

  const digits = cpf.replace(/\D/g, '');
  const isReady = isLogged || digits.length === DIGITS;

  const show = (next: Notice) => {
    setLoading(false);
    setNotice(next);
    setVisible(true);
  };
  const close = () => setVisible(false);
  const leadOn = () => navigation.navigate('JoinRedirect', { partner, memberNumber: digits });

  const getMemberStatus = async (recaptcha: string) => {
    const { StatusCode, status } = await findStatus(recaptcha, digits);
    if (StatusCode === 'ORA_MEM_STATUS_ACTIVE') {
      setLoading(false);
      leadOn();
    } else if (StatusCode || status === 404) show(notices[StatusCode] ?? 'clientNotRegistered');
    else show('error');
  };

  const go = () => {
    if (isLogged) return leadOn();
    if (!isValidCPF(digits) || !Recaptcha) return show('error');
    setLoading(true);
    challenge.current?.open();
  };

  const open = isReady && !loading ? go : undefined;

  const register = () => {
    close();
    navigate('Welcome');
  };
  const texts: Record<Notice, RegisterNotice> = {
    clientPreRegister: {
      title: 'Falta pouco para juntar zolt',
      registerStatusText: 'finalize seu',
      buttonText: 'Finalizar cadastro',
      onPressModalButton: register,
    },
    clientNotRegistered: {
      title: 'Você ainda não é Zolt',
      registerStatusText: 'faça seu',
      buttonText: 'Fazer cadastro',
      onPressModalButton: register,
    },
    error: {
      title: 'Não foi possível continuar',
      errorMessage:
        'Confira o CPF e tente novamente. Se o problema continuar, fale com a Central de Ajuda Zolt.',
      buttonText: 'Tentar novamente',
      onPressModalButton: close,
      helpZolt: 'Abrir Central de Ajuda Zolt',
    },
  };

  return (
    <Page title={partner.name}>
      <View style={{ alignItems: 'center', padding: 24, backgroundColor: toColor(partner.predominantColor) }}>
        <ImageCustom source={partner.logoUrl} contentFit="contain" style={{ width: 200, height: 96 }} />
      </View>
      <View style={{ gap: 24, padding: 16, paddingVertical: 24 }}>
        <Text type="h3" bold align="center" colorName="secondary" role="heading" aria-level={2}>
          {`Ganhe ${partner.currency} zolt a cada R$ 1`}
        </Text>
        {!isLogged && (
          <TextField label="CPF" type="cpf" keyboardType="numeric" value={cpf} onChangeText={setCpf} />
        )}
        <Text type="body2" colorName="grey8" align="center">
          {`Acesse o site da ${partner.name} através `}
          <ShopLink onPress={open} />
          {' ou clicando no botão abaixo '}
        </Text>
        <JoinZoltRegisterDialog
          partner={partner.name}
          zolt={partner.currency}
          buttonDisabled={!isReady}
          loading={loading}
          visible={visible}
          data={texts[notice]}
          onPressButon={go}
          onClose={close}
          onClickHelpLink={() => {
            close();
            navigate('HelpZolt');
          }}
        />
        <RuleList brand={partner} onOpen={open} />
        <View style={{ gap: 8 }}>
          <Text type="h4" bold role="heading" aria-level={2}>
            Perguntas frequentes
          </Text>
          {brandQuestions.map(([question, answer]) => (
            <ListCard
              key={question}
              label={question}
              onPress={() => navigation.navigate('JoinZoltFaq', { question, answer })}
            />
          ))}
        </View>
      </View>
      {!isLogged && Recaptcha && (
        <Recaptcha
          ref={challenge}
          siteKey={RECAPTCHA_KEY}
          baseUrl={`https://${APP_ID}`}
          size="invisible"
          onVerify={token => void getMemberStatus(token)}
          onExpire={() => show('error')}
          onError={() => show('error')}
        />
      )}
    </Page>
  );
}
