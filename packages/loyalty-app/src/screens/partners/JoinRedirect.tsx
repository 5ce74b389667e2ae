import { View } from 'react-native';
import { startOver } from '../../core/navigation';
import { Loading } from '../../kit/Loading';
import { Text } from '../../kit/Text';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import type { JoinedBrand } from './onlineBrand';
import { RuleList } from './RuleList';
import { usePartnerLink } from './usePartnerLink';

interface Params {
  partner: JoinedBrand;
  /** Of a visitor who is a member */
  memberNumber?: string;
}

/** Waits for the way to a brand's shop. */
export function JoinRedirect({ route, navigation }: ScreenProps<Params>) {
  const { partner, memberNumber } = route.params;
  const askAgain = usePartnerLink(partner, memberNumber, () =>
    navigation.replace('GenericError', {
      title: 'Ops! Algo deu errado',
      message: 'Não foi possível ativar seu ganho de zolt. Tente novamente mais tarde.',
      tryAgain: () => startOver('Home'),
    }),
  );
  return (
    <Page title="Juntar Zolt">
      <View style={{ alignItems: 'center', gap: 16, padding: 16, paddingVertical: 32 }}>
        <Loading />
        <Text type="h4" bold align="center" colorName="primaryDark">
          Aguarde para garantir seus zolt nas suas compras.
        </Text>
        <Text type="cap1" align="center" colorName="secondary">
          {`Você está sendo redirecionado para o site da ${partner.name}.`}
        </Text>
        <Text type="h4" bold align="center" colorName="secondary">
          {`Ganhe ${partner.currency} zolt a cada R$ 1 por aqui`}
        </Text>
        <RuleList brand={partner} onOpen={askAgain} />
      </View>
    </Page>
  );
}
