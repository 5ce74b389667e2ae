import { findPackageService, type ScreenComponent } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { ErrorBoundary } from '~/app/components/error-boundary';
import { Header } from '~/app/components/header';
import { LoadingView } from '~/app/components/loading';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { tabPages } from '../registry';

function HostOffers(props: object) {
  const { component: Page, options } = tabPages.offer;
  return (
    <>
      <Header {...options.header} />
      <Page {...props} />
    </>
  );
}

/** The offers package's home screen where it is switched on and there, else the host's own page. */
async function chooseScreen(): Promise<ScreenComponent> {
  const { ZivoProvider } = await import('~/app/offers');
  const isPackagePreferred = await Container.get(ZivoProvider)
    .isMicroEnabled()
    .catch(() => true);
  const factory = isPackagePreferred && (await findPackageService('OfferHomeScreenComponentFactory'));
  return factory ? factory.create() : HostOffers;
}

/** The offers tab. Which of the two screens it shows is settled when it is first opened. */
export function TabOfferPage(props: object) {
  const [Screen, setScreen] = useState<ScreenComponent>();
  useEffect(() => {
    void chooseScreen()
      .catch((error): ScreenComponent => {
        captureException(error);
        return HostOffers;
      })
      .then(screen => setScreen(() => screen));
  }, []);
  if (Screen)
    return (
      <ErrorBoundary fallback={() => <HostOffers {...props} />}>
        <Screen {...props} />
      </ErrorBoundary>
    );
  return <LoadingView />;
}
