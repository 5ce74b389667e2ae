import { idOf } from '~/app/catalogue/shared';
import { DefinitionList } from '~/app/components/definition-list';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import type { ProductDetail } from '../ProductDetail';

const openLeaflet = (url: string) => Navigation.showModal('WebViewPage', { url });

/** The facts about a product, as far as they are known. */
export function ProductInfoSection({ product }: { product: ProductDetail }) {
  const { info } = Localized.strings.productDetail.menu;
  const { leafletUrl } = product;
  const items = [
    { title: info.sku, description: idOf(product) },
    { title: info.packageQty, description: product.packageQty },
    { title: info.brand, description: product.brand },
    { title: info.ms, description: product.ms },
    { title: info.activeIngredient, description: product.activeIngredient },
    { title: info.dosage, description: product.dosage },
    {
      title: info.leafletUrl,
      description: leafletUrl && info.leafletUrlLinkButton,
      onTap: leafletUrl ? () => openLeaflet(leafletUrl) : undefined,
    },
  ];
  const known = items.flatMap(({ description, ...item }) => (description ? { ...item, description } : []));
  return <DefinitionList isNewLayout items={known} />;
}
