import { useFocusEffect } from '@react-navigation/native';
import { usePageName } from '@zq-bc/design-system';
import { useCallback, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Checkbox } from '../../kit/Checkbox';
import { Text } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useRegulation } from '../../providers/RegulationProvider';
import { useWayBack } from '../../routes/useWayBack';
import { HeaderOnboarding } from './HeaderOnboarding';
import { RegulationText } from './RegulationText';
import { useMemberCreation } from './useMemberCreation';

const ACCEPT_RULES = 'Li e aceito o Regulamento, e o Aviso de Privacidade da Zolt.';
const ACCEPT_MESSAGES = 'Aceito receber comunicações da Zolt por mensagem de texto (SMS) e e-mail.';

/** The last step of a registration: whoever accepts the rules becomes a member. */
export function Regulation() {
  const { getRegulation, htmlData } = useRegulation();
  const { analyticsZQEvent } = useAnalytics();
  const { create, isCreating } = useMemberCreation();
  const leave = useWayBack(isCreating);
  const { greys } = useThemeContext().theme.colorsZolt;
  const [acceptsRules, setAcceptsRules] = useState(false);
  const [acceptsMessages, setAcceptsMessages] = useState(false);
  usePageName('Regulamento Zolt');

  useEffect(() => {
    void analyticsZQEvent('screenView', { ScreenName: '/zolt/cadastro/regulamentos' });
  }, [analyticsZQEvent]);
  useFocusEffect(useCallback(() => void getRegulation('app'), [getRegulation]));

  const openPrivacy = () =>
    navigate('RegulationHtml', {
      titlePage: 'Aviso de Privacidade',
      backButtonRight: true,
      name: 'privacidade',
    });

  return (
    <View style={{ flex: 1 }}>
      <HeaderOnboarding onBack={leave} />
      <RegulationText name="app" html={htmlData} />
      <View style={{ gap: 16, padding: 16, borderTopWidth: 4, borderColor: greys.grey2 }}>
        <Text bold role="heading" aria-level={2}>
          Aceitar regulamentos da Zolt:
        </Text>
        <View style={row}>
          <Checkbox
            accessibilityLabel={ACCEPT_RULES}
            checked={acceptsRules}
            onPress={() => setAcceptsRules(!acceptsRules)}
          />
          <Text type="body2" style={{ flex: 1 }} onPress={() => setAcceptsRules(!acceptsRules)}>
            {'Li e aceito o Regulamento, e o '}
            <Text
              type="body2"
              bold
              role="link"
              style={{ textDecorationLine: 'underline' }}
              onPress={openPrivacy}
            >
              Aviso de Privacidade
            </Text>
            {' da Zolt.'}
          </Text>
        </View>
        <View style={row}>
          <Checkbox
            accessibilityLabel={ACCEPT_MESSAGES}
            checked={acceptsMessages}
            onPress={() => setAcceptsMessages(!acceptsMessages)}
          />
          <Text type="body2" style={{ flex: 1 }} onPress={() => setAcceptsMessages(!acceptsMessages)}>
            {ACCEPT_MESSAGES}
          </Text>
        </View>
        <Button
          text="Concluir e criar minha conta Zolt"
          buttonBackgroundColor="green"
          iconSource="check-circle"
          iconLeft
          disabled={!acceptsRules}
          loading={isCreating}
          onPress={() => void create(acceptsMessages)}
        />
      </View>
    </View>
  );
}

const row: StyleProp<ViewStyle> = { flexDirection: 'row', gap: 12 };
