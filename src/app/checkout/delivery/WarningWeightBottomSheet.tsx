import { Button } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body, Bold } from '~/app/components/typography';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { showError } from '~/app/core/messages';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { deliveryEvents } from './deliveryEvents';

export interface WarningWeightParams {
  /** What the courier can carry of each product. */
  allowed: readonly { sku: number; allowedQty: number }[];
  /** Called when the basket is light enough. */
  callback: () => void;
}

/** The first product that the courier can't carry all of; another one is told of with the next choice. */
function findTooMany({ allowed }: WarningWeightParams) {
  const products = Container.get(CartProvider).state.shorterProductList;
  for (const { sku, allowedQty } of allowed) {
    const product = products.find(other => other.sku === sku);
    if (product && product.qty > allowedQty) return { ...product, allowedQty };
  }
  return undefined;
}

function Sheet(params: WarningWeightParams) {
  const [loading, submit] = useSubmission();
  const texts = Localized.strings.warningWeight;
  const close = useClosePage();
  const [tooMany] = useState(() => findTooMany(params));

  async function reduce() {
    if (!tooMany) return;
    const { sku, allowedQty } = tooMany;
    deliveryEvents.basketReduced();
    const items = [{ sku, skuString: String(sku), qty: allowedQty }];
    const { error } = await Container.get(CartProvider).setQuantities(items);
    if (error?.isForNobody) return;
    if (error) showError(texts.errorMsg);
    // Who has closed the sheet meanwhile doesn't want the delivery any more.
    else if (close()) params.callback();
  }
  function keep() {
    deliveryEvents.basketKept();
    close();
  }
  return (
    <BottomSheet
      title={texts.title}
      subtitle={texts.subTitle}
      hideDragIndicator
      showCloseButton
      onClose={close}
    >
      <View style={{ padding: 16, gap: 12 }}>
        {tooMany && (
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
            <Thumbnail img={{ uri: tooMany.image }} size="small" fixedWidth />
            <View style={{ flex: 1 }}>
              <Body>{tooMany.name}</Body>
              <Bold>{texts.warningMsg(tooMany.qty, tooMany.allowedQty)}</Bold>
            </View>
          </View>
        )}
        <Button
          fullWidth
          label={texts.buttonReduce}
          loading={loading}
          disabled={!tooMany}
          onPress={() => void submit(reduce)}
        />
        <Button
          fullWidth
          styleType="secondary"
          label={texts.buttonMaintain}
          disabled={loading}
          onPress={keep}
        />
      </View>
    </BottomSheet>
  );
}

/** Offers to leave out what makes the basket too heavy for fast delivery. */
export function WarningWeightBottomSheet({ route: { params } }: PageProps<'WarningWeightBottomSheet'>) {
  return params ? <Sheet {...params} /> : null;
}
