import { Announced } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { apiClient } from '../../core/clients';
import { Button } from '../../kit/Button';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';
import { TextField } from '../../kit/TextField';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useMemberEmbedded } from '../../providers/MemberEmbeddedProvider';
import type { ScreenProps } from '../../routes/family';
import { HeaderOnboarding } from './HeaderOnboarding';
import { pictures } from './pictures';

/** How long the member sees that the code is right */
const ACCEPTED_TIME = 1200;

interface Referrers {
  items: { MemberNumber: string; MGMLimitHit_c: string }[];
}

/** Who has told the member of the programme, if they may still bring friends */
async function findReferrer(code: string): Promise<string | undefined> {
  try {
    const { data } = await apiClient.get<Referrers>(`members/mgm/${encodeURIComponent(code)}`);
    const [first] = data.items;
    return first?.MGMLimitHit_c === 'N' ? first.MemberNumber : undefined;
  } catch {
    return undefined;
  }
}

/** Begins the registration, with the code of a friend or without. */
export function CodeVerification({ navigation }: ScreenProps) {
  const { memberEmbedded, setMember } = useMemberEmbedded();
  const { analyticsZQEvent } = useAnalytics();
  const [code, setCode] = useState('');
  const [status, setStatus] = useState<'default' | 'error' | 'success'>('default');
  const [isChecking, setIsChecking] = useState(false);

  useEffect(() => {
    void analyticsZQEvent('screenView', { screenName: '/zolt/cadastro/validacao-celular' });
  }, [analyticsZQEvent]);

  useEffect(() => {
    if (status !== 'success') return;
    const timer = setTimeout(() => {
      if (navigation.isFocused()) navigation.navigate('RegisterForm');
    }, ACCEPTED_TIME);
    return () => clearTimeout(timer);
  }, [status, navigation]);

  const type = (text: string) => {
    setCode(text);
    if (!text || status === 'success') setStatus('default');
  };

  const goOn = async () => {
    if (!code) {
      setMember({ ...memberEmbedded, mgmCode: undefined, mgmReferralCode: undefined });
      navigation.navigate('RegisterForm');
      return;
    }
    setIsChecking(true);
    if (status === 'success') setStatus('default');
    const mgmReferralCode = await findReferrer(code);
    setIsChecking(false);
    setStatus(mgmReferralCode ? 'success' : 'error');
    if (mgmReferralCode) setMember({ ...memberEmbedded, mgmCode: code, mgmReferralCode });
  };

  return (
    <View style={{ flex: 1 }}>
      <HeaderOnboarding />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: 16, paddingBottom: 32 }}
      >
        <pictures.OnboardingIllustration width={206} height={155} style={{ alignSelf: 'center' }} />
        <ScreenTitle type="h2" colorName="black" style={{ marginTop: 24 }}>
          Alguém te indicou para fazer parte da Zolt?
        </ScreenTitle>
        <Text type="h4" style={{ marginTop: 16, marginBottom: 32 }}>
          Se você tem um código de indicação, a hora de usá-lo é agora!
        </Text>
        <TextField
          label="Código de indicação"
          placeholder="Digite aqui"
          autoCapitalize="characters"
          autoCorrect={false}
          value={code}
          editable={!isChecking}
          status={status}
          message="Código inválido"
          onChangeText={type}
          onSubmitEditing={() => void goOn()}
        />
        {status !== 'error' && (
          <Announced isChange>
            <Text
              type="cap1"
              colorName={status === 'success' ? 'successDark' : 'grey5'}
              style={{ marginTop: 5, marginLeft: 8 }}
            >
              {status === 'success' ? 'Código válido' : 'Não obrigatório'}
            </Text>
          </Announced>
        )}
        <Button
          text={code ? 'Continuar com a ativação' : 'Continuar sem código'}
          iconSource="chevron-right"
          iconRight
          loading={isChecking}
          style={{ marginTop: 45 }}
          onPress={() => void goOn()}
        />
      </ScrollView>
    </View>
  );
}
