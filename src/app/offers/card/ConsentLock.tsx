import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { Body, BodyBold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ZivoButton } from '../button/ZivoButton';
import { consentEvents } from '../consent/consentEvents';
import { LgpdProvider } from '../consent/LgpdProvider';
import { offerEvents } from '../offerEvents';
import { ZivoProvider } from '../state/ZivoProvider';
import { ZivoPlaceHolder } from './ZivoPlaceHolder';

function logIn(): void {
  offerEvents.cardLoginPressed();
  openLogin();
}

async function accept(): Promise<void> {
  const registration = Container.get(LgpdProvider).updateLgpdZivo();
  consentEvents.acceptedForOffers();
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
        {Localized.strings.zivo.consent.title}
      </BodyBold>
      <VSeparator />
      <Body center style={{ maxWidth: 310 }}>
        {Localized.strings.zivo.consent.description}
      </Body>
      <VSeparator />
      <VSeparator />
      <ZivoButton lgpdAccepted loading={loading} onTap={() => void accept()} />
    </Column>
  );
}

const Column = styled(View)(({ spacing }) => ({ alignItems: 'center', paddingVertical: spacing.medium }));
