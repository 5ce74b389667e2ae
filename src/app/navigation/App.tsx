import { DIProvider } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { getNavigationRef } from '~/app/core/navigation';
import { PriceProvider } from '~/app/core/region';
import { LocalDataSource } from '~/app/core/storage';
import { loadStrings } from '~/app/core/texts';
import { BannerMCP } from '~/app/home';
import { AppRoot } from './AppRoot';
import { ErrorBoundary } from './ErrorBoundary';
import { type PackageLayer, startPackageLayer } from './startPackageLayer';

async function countLaunch(): Promise<void> {
  const store = Container.get(LocalDataSource);
  await store.set('execution-counter', ((await store.get<number>('execution-counter')) ?? 0) + 1);
}

/** The root component. The splash screen stays until it is known whether the feature packages take part. */
export function App() {
  const [packageLayer, setPackageLayer] = useState<PackageLayer | null>();

  useEffect(() => {
    void startPackageLayer().then(layer => {
      getNavigationRef(layer !== null);
      setPackageLayer(layer);
    });
    void countLaunch();
    void Container.get(PriceProvider).getUserLocation();
  }, []);

  // After the first screen, which does without them.
  const isShown = packageLayer !== undefined;
  useEffect(() => {
    if (isShown) loadStrings().catch(captureException);
  }, [isShown]);

  if (!isShown) return null;
  return <ErrorBoundary>{packageLayer ? getBoilerplate(packageLayer) : <AppRoot />}</ErrorBoundary>;
}

function getBoilerplate({ container, factory, groups }: PackageLayer) {
  return (
    <DIProvider container={container}>
      <BannerMCP />
      <AppRoot isBoilerplateEnabled factory={factory} groups={groups} />
    </DIProvider>
  );
}
