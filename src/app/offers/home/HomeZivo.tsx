import { findPackageService } from '@zq-bc/ports';
import { type ComponentType, useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { ZivoProvider } from '../state/ZivoProvider';
import { HomeOffers } from './HomeOffers';
import { HomeZivoComponent } from './HomeZivoComponent';
import { Micro4xHomeZivoComponent } from './Micro4xHomeZivoComponent';

async function chooseSection(): Promise<ComponentType> {
  const isPackagePreferred = await Container.get(ZivoProvider)
    .isMicroEnabled()
    .catch(() => false);
  const isThere = isPackagePreferred && (await findPackageService('OfferSectionRepository'));
  return isThere ? Micro4xHomeZivoComponent : HomeZivoComponent;
}

/** The home page's offers: those of the offers package where its screens are in use, else the app's own. */
export function HomeZivo() {
  const [Section, setSection] = useState<ComponentType>();
  useEffect(() => {
    void chooseSection().then(section => setSection(() => section));
  }, []);
  return Section ? <Section /> : <HomeOffers loading hasFailed={false} offers={[]} activeCount={0} />;
}
