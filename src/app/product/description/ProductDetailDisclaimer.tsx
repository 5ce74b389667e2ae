import { VBox, VSeparator } from '~/app/components/layout';
import { Spared } from '~/app/components/lazy-section';
import { BodySecondary } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';

/** The legal notice at the end of the page. */
export function ProductDetailDisclaimer({ marketplaceDisclaimer }: { marketplaceDisclaimer: boolean }) {
  const texts = Localized.strings.productDetail;
  return (
    <VBox>
      <Spared>
        <VSeparator />
        <BodySecondary>
          {marketplaceDisclaimer ? texts.marketplaceDisclaimer : texts.disclaimer}
        </BodySecondary>
        <VSeparator />
      </Spared>
    </VBox>
  );
}
