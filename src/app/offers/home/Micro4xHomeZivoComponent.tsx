import { packageService } from '@zq-bc/ports';
import { activatedOf, type Offer, type OfferSection } from '@zq-bc-offer/business-impl/contracts';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { useFocusEffect } from '~/app/core/page';
import { UserProvider, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { HomeOffers } from './HomeOffers';
import type { HomeOffer } from './HomeZivoCardContent';

interface Answer {
  /** Whose offers they are; nobody's for a guest. */
  customerId?: number | string;
  /** Missing when they could not be had. */
  sections?: readonly OfferSection[];
}

async function findSections(): Promise<OfferSection[] | undefined> {
  await Container.get(UserProvider).restored;
  try {
    const user = await packageService('OfferHomeController')?.getCurrentUser();
    return await packageService('OfferSectionRepository')?.findSections(user?.token ?? '', user?.vucCode);
  } catch (error) {
    captureException(error);
    return undefined;
  }
}

/** The offers as they are at each visit of the home page; nothing until there is an answer for this customer. */
function usePackageOffers(): Answer | undefined {
  const customerId = useCustomer()?.id;
  const [answer, setAnswer] = useState<Answer>();
  useFocusEffect(() => {
    let isAwaited = true;
    void findSections().then(sections => {
      if (!isAwaited) return;
      // A failed load keeps the offers that are there.
      setAnswer(last => (!sections && last?.customerId === customerId ? last : { customerId, sections }));
    });
    return () => {
      isAwaited = false;
    };
  }, [customerId]);
  return answer?.customerId === customerId ? answer : undefined;
}

const toHomeOffer = ({
  code,
  title,
  savingPercentage,
  images,
  productAmount,
  sectionId,
}: Offer): HomeOffer => ({
  title: Localized.strings.zivo.card.percent(savingPercentage.value),
  zivoCode: code,
  product: { name: title, imgUrl: images[0], qtyProducts: productAmount, sectionId },
});

/** The home page's offers where the offers package shows the rest of them. */
export function Micro4xHomeZivoComponent() {
  const answer = usePackageOffers();
  const sections = answer?.sections ?? [];
  const first = sections.find(({ offers }) => offers.length > 0);
  const active = activatedOf(sections.flatMap(({ offers }) => offers));
  return (
    <HomeOffers
      loading={!answer}
      hasFailed={!answer?.sections}
      title={first?.title}
      subtitle={first?.subtitle}
      offers={(first?.offers ?? []).map(toHomeOffer)}
      activeCount={active.length}
      onGoToActivatedZivoPage={() => packageService('OfferController')?.navigateToActivatedOffers(active)}
    />
  );
}
