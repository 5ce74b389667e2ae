import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import type { Zivo } from '../state/offerSections';
import { ZivoProvider } from '../state/ZivoProvider';
import { HomeOffers } from './HomeOffers';
import type { HomeOffer } from './HomeZivoCardContent';

const toHomeOffer = ({ title, code, product, qtyProducts, sectionId }: Zivo): HomeOffer[] =>
  code && product
    ? [{ title: title ?? '', zivoCode: code, product: { ...product, qtyProducts, sectionId } }]
    : [];

/** The home page's offers where the app's own pages show the rest of them. */
export function HomeZivoComponent() {
  const { loading, error } = useContainer(ZivoProvider, state => state.fetch);
  useRetryOnReturn(Boolean(error) && Container.get(ZivoProvider).fetch);
  const first = useContainer(ZivoProvider, ({ zivoSectionsFormated }) =>
    zivoSectionsFormated.find(({ data }) => data.length > 0),
  );
  const activeCount = useContainer(ZivoProvider, state => state.activatedZivo.length);
  return (
    <HomeOffers
      loading={loading}
      hasFailed={Boolean(error)}
      title={first?.title}
      subtitle={first?.subtitle}
      offers={(first?.data ?? []).flatMap(({ items }) => items.flatMap(toHomeOffer))}
      activeCount={activeCount}
      onGoToActivatedZivoPage={() => Navigation.push('ZivoActivatedListPage')}
    />
  );
}
