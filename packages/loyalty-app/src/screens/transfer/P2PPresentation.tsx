import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { disc } from '../../kit/picture';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';
import { ZoltThemeDefault } from '../../kit/ZoltThemeDefault';
import { usePointsTransfer } from '../../providers/PointsTransferProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { useMembersOnly } from '../../routes/useMembersOnly';
import { useReports } from './useReports';

const { brands } = ZoltThemeDefault.colorsZolt;

const instructions = [
  {
    Picture: disc('wallet', brands.purple),
    title: 'Envie zolt para outra conta',
    subtitle: 'Envie seus zolt de presente para amigos e familiares.',
  },
  {
    Picture: disc('ticket-alt', brands.pink),
    title: 'Você não paga nada por isso',
    subtitle: 'O envio de pontos é gratuito, mas ambos precisam ter uma conta Zolt.',
  },
  {
    Picture: disc('user-friends', brands.primaryDark),
    title: 'Convide amigos para Zolt',
    subtitle: 'Se você quer dar zolt de presente para amigos, convide-os para fazer parte da Zolt.',
  },
];

/** What sending points is. Each transfer begins here, and empty. */
export function P2PPresentation({ navigation }: ScreenProps) {
  const { cleanTransferData } = usePointsTransfer();
  const report = useReports('/zolt/enviar-zolt');
  useMembersOnly();
  useFocusEffect(useCallback(() => cleanTransferData(), [cleanTransferData]));

  const begin = () => {
    report('enviar_zolt', 'clicou', 'enviar_zolt');
    navigation.navigate('P2PContact');
  };

  return (
    <Page title="" foot={<Button text="Enviar zolt" iconRight iconSource="chevron-right" onPress={begin} />}>
      <View style={{ gap: 32, padding: 16, paddingBottom: 32 }}>
        <ScreenTitle type="largeText" bold colorName="grey5">
          {'É muito fácil\n'}
          <Text type="largeText" bold colorName="primaryDark">
            enviar zolt
          </Text>
        </ScreenTitle>
        {instructions.map(({ Picture, title, subtitle }) => (
          <View key={title} style={{ flexDirection: 'row', gap: 16 }}>
            <Picture width={48} height={48} />
            <View style={{ flex: 1, gap: 4 }}>
              <Text type="h4">{title}</Text>
              <Text type="body2" colorName="grey5">
                {subtitle}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </Page>
  );
}
