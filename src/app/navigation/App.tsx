import { loadGlyphs } from '@zq-bc/design-system';
import { DIContainerImpl, DIProvider, packageLayer } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { ErrorBoundary } from '~/app/components/error-boundary';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { showError } from '~/app/core/messages';
import { PriceProvider } from '~/app/core/region';
import { LocalDataSource } from '~/app/core/storage';
import { Localized, loadStrings } from '~/app/core/texts';
import { BannerMCP } from '~/app/home';
import { hasLostPicture } from '~/platform/awaitedPicture';
import { AppRoot } from './AppRoot';
import { type PackageLayer, startPackageLayer } from './startPackageLayer';

async function countLaunch(): Promise<void> {
  const store = Container.get(LocalDataSource);
  await store.set('execution-counter', ((await store.get<number>('execution-counter')) ?? 0) + 1);
}

function tellLostPicture(): void {
  if (hasLostPicture()) showError(Localized.strings.components.imagePicker.lost);
}

/**
 * The root component. It draws the host's own pages at once; the feature packages load after them, and add their screens
 * to the same navigator.
 */
export function App() {
  const [packages, setPackages] = useState<PackageLayer | null>();

  useEffect(() => {
    countLaunch().catch(captureException);
    void Container.get(PriceProvider).getUserLocation();
  }, []);

  // Phones tell the address of the start late, so that the first drawing is still empty: the first screen comes with this.
  const loadTheRest = () => {
    void startPackageLayer().then(setPackages);
    loadStrings().then(tellLostPicture).catch(captureException);
    void loadGlyphs();
  };

  // By now the navigator knows their screens.
  useEffect(() => {
    if (packages !== undefined) packageLayer.end(packages?.container);
  }, [packages]);

  return (
    <ErrorBoundary>
      <DIProvider container={DIContainerImpl.getDefault()}>
        {packages && <BannerMCP />}
        <AppRoot onReady={loadTheRest} factory={packages?.factory} groups={packages?.groups} />
      </DIProvider>
    </ErrorBoundary>
  );
}
