import { Button, InFrontContext, TextField } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import { use, useEffect, useState } from 'react';
import { VSeparator } from '~/app/components/layout';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { addTestId, formatZipCode, toOnlyNumbers } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { PlaceProvider } from '~/app/core/region';
import { Localized } from '~/app/core/texts';
import { catalogueParts } from '../CatalogueParts';
import { catalogueEvents } from '../catalogueEvents';
import type { Product } from '../Product';
import { CheckAvailabilityText } from './priceTexts';

const ZIP_CODE_LENGTH = 8;

/** In place of a price that only some regions have: leads to the product, by way of the postal code if need be. */
export function PriceCheckAvailability({ product }: { product: Product }) {
  const [zipCode, setZipCode] = useState('');
  const [loading, start] = useTask();
  const [isFieldShown, setFieldShown] = useState(false);
  const { accessAvailability, form } = Localized.strings;
  const { title, accessibility } = accessAvailability.checkAvailability;

  const reset = () => {
    setZipCode('');
    setFieldShown(false);
  };
  const isInFront = use(InFrontContext);
  if (!isInFront && (isFieldShown || zipCode)) reset();
  useEffect(() => catalogueEvents.regionWanted(), []);

  const openProduct = () => {
    const { sku, skuString } = product;
    Navigation.showModal('ProductDetailPage', { sku, skuString, searchResultsZipCodeButton: true });
  };
  const handlePress = () =>
    Container.get(PlaceProvider).state.zipCode ? openProduct() : setFieldShown(true);
  const openWithZipCode = async () => {
    setFieldShown(false);
    await Container.get(GlobalAddressProvider).setZipCode(zipCode);
    const { availability } = catalogueParts.state;
    await availability.checkProductsAvailability([{ ...product, accessAvailability: true }]);
    catalogueEvents.regionSubmitted();
    openProduct();
  };
  const handleSubmit = () => (zipCode.length === ZIP_CODE_LENGTH ? void start(openWithZipCode) : reset());

  return (
    <>
      <CheckAvailabilityText>{accessAvailability.cardLabelUnavailability}</CheckAvailabilityText>
      <VSeparator small />
      {isFieldShown ? (
        <TextField
          fullWidth
          autoFocus
          value={formatZipCode(zipCode)}
          maxLength={ZIP_CODE_LENGTH + 1}
          keyboardType="numeric"
          returnKeyType="done"
          label={form.address.zipCode.label}
          onChangeText={text => setZipCode(toOnlyNumbers(text).slice(0, ZIP_CODE_LENGTH))}
          onSubmitEditing={handleSubmit}
          {...addTestId(accessibility.inputCep)}
        />
      ) : (
        <Button
          fullWidth
          size="medium"
          styleType="conversion"
          label={accessAvailability.button}
          accessibilityLabel={`${accessAvailability.button}: ${product.name}`}
          loading={loading}
          onPress={handlePress}
          {...addTestId(title)}
        />
      )}
    </>
  );
}
