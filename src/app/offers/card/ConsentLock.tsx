import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { Body, BodyBold } from '~/app/components/typography';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, useCustomer } from '~/app/core/session';
import { styled } from '~/app/core/theme';
import { ZivoButton } from '../button/ZivoButton';
import { LgpdProvider } from '../consent/LgpdProvider';
import { ZivoAnalytics } from '../state/ZivoAnalytics';
import { ZivoProvider } from '../state/ZivoProvider';
import { ZivoPlaceHolder } from './ZivoPlaceHolder';

function logIn(): void {
  Container.get(ZivoAnalytics).handleNotUserLogged();
  openLogin();
}

async function accept(): Promise<void> {
  const registration = Container.get(LgpdProvider).updateLgpdZivo();
  Container.get(AnalyticsService).sendEvent(ANALYTICS_STRINGS.MORE.LGPD.ACEITO_LGPD_OFERTAS, {
    screenName: '/sugestoes_pra_voce',
    eventCategory: 'lgpd',
    eventAction: 'clicou',
    eventLabel: 'aceito_lgpd_ofertas',
  });
  await registration;
  await Container.get(ZivoProvider).renew();
}

/** Stands for offers that need the customer's consent, and takes it; guests are led to the login. */
export function ConsentLock() {
  const isLogged = Boolean(useCustomer());
  const loading = useContainer(LgpdProvider, state => state.loading);
  if (!isLogged) return <ZivoPlaceHolder onTap={logIn} />;
  return (
    <Column>
      <AssetImage value="icon.custom.padlock" size="medium" />
      <VSeparator />
      <BodyBold center style={{ maxWidth: 320, fontSize: 16, lineHeight: 22 }}>
        Acesse ofertas exclusivas e programas de benefícios
      </BodyBold>
      <VSeparator />
      <Body center style={{ maxWidth: 310 }}>
        Para ter acesso, precisamos de seu aceite para o uso dos seus dados
      </Body>
      <VSeparator />
      <VSeparator />
      <ZivoButton lgpdAccepted loading={loading} onTap={() => void accept()} />
    </Column>
  );
}

const Column = styled(View)(({ spacing }) => ({ alignItems: 'center', paddingVertical: spacing.medium }));
