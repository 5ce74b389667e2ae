import { useEffect, useEffectEvent } from 'react';
import { Accordion } from '~/app/components/accordion';
import { VBox, VSeparator } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import type { ProductDetail } from '../ProductDetail';
import { productEvents } from '../productEvents';
import { descriptionStart } from './descriptionRuns';
import { Description, Title } from './descriptionTexts';
import { LinkRow } from './LinkRow';
import { ProductInfoSection } from './ProductInfoSection';

interface ProductDescriptionCardProps {
  product: ProductDetail;
  isVisible: boolean;
  /** The device's id at the attribution service, once it is known. */
  af_id?: string;
}

const MoreInfoHeader = () => <Title noGutter>{Localized.strings.productDetail.menu.moreInfo}</Title>;

/** The beginning of the description, which leads to all of it, and the facts about the product. */
export function ProductDescriptionCard({ product, isVisible, af_id }: ProductDescriptionCardProps) {
  const hasDetails = isOn('enable_product_details_card_pdp');
  const hasMoreInfo = isOn('enable_more_info_card_pdp');
  const { menu } = Localized.strings.productDetail;
  const text = descriptionStart(product.description ?? '');

  const reportView = useEffectEvent((id: string) => {
    if (isVisible) productEvents.contentSeen(product, id);
  });
  useEffect(() => {
    if (af_id) reportView(af_id);
  }, [af_id]);

  const openDescription = () => {
    productEvents.descriptionOpened();
    Navigation.push('ProductDescriptionPage', { product });
  };

  if (!hasDetails && !hasMoreInfo) return null;
  return (
    <VBox bgColor noGutter>
      {hasDetails && (
        <LinkRow hasDivisor title={menu.details} onPress={openDescription}>
          <VBox>
            <Description numberOfLines={3}>{text}</Description>
            <VSeparator />
          </VBox>
        </LinkRow>
      )}
      {hasMoreInfo && (
        <Accordion header={MoreInfoHeader}>
          <VBox>
            <Description numberOfLines={10}>{text}</Description>
            <VSeparator />
            <Title noGutter>{menu.info.title}</Title>
            <VSeparator />
            <ProductInfoSection product={product} />
            <VSeparator />
          </VBox>
        </Accordion>
      )}
    </VBox>
  );
}
