import { zipCodeInText } from '@zq-bc/ports';
import { ShippingProvider } from '~/app/cart/shared';
import { findCepProblem } from '~/app/components/cep-input';
import { GlobalAddressProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { handleAddressAdjustment, isSameZipCode } from '~/app/core/format';
import { query } from '~/app/core/graphql';
import { Navigation, toPage } from '~/app/core/navigation';
import { PlaceProvider } from '~/app/core/region';
import type { Address } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { showPaymentError } from '~/app/payment/shared';
import { followAddress } from '../coupon/checkoutCoupons';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { deliveryAddressEvents } from './deliveryAddressEvents';
import { toAddressChoice, toNewAddress } from './packageAddresses';

async function moveTo(address: Address): Promise<void> {
  const isElsewhere = !isSameZipCode(address.zipCode, Container.get(PlaceProvider).state.zipCode);
  await Container.get(CheckoutPageProvider).handleAddressTap(address);
  if (isElsewhere) await followAddress(address);
}

/** Whether none of the cart is delivered there; false also when nobody could be asked. */
async function isNowhere(zipCode: string): Promise<boolean> {
  const products = Container.get(CartProvider).state.simpleProductList;
  const answer = await query('list-shipping', { products, zipCode }, { fetchPolicy: 'no-cache' });
  return !answer.error && answer.data.listShipping.length === 0;
}

/** Delivers to another postal code, where the page then asks for the address. */
export async function changeZipCode(zipCode: string): Promise<void> {
  if (isSameZipCode(zipCode, Container.get(PlaceProvider).state.zipCode)) return;
  const isKnown = await Container.get(ShippingProvider).isValidAddressByZipCode(zipCode);
  const problem = findCepProblem(isKnown) ?? ((await isNowhere(zipCode)) ? 'nowhere' : undefined);
  if (problem) {
    showPaymentError(Localized.strings.form.address.zipCode.error[problem]);
    return;
  }
  if (await Container.get(CheckoutPageProvider).handleZipCode(zipCode)) await followAddress({ zipCode });
}

/** The address book itself forgets an address that has gone. */
function takeAddress(address?: Address): void {
  if (address) void moveTo(address);
}

/** Lets the customer choose another of their addresses, or add one. */
export function changeDeliveryAddress(): void {
  deliveryAddressEvents.changeWanted();
  const selectedAddress = Container.get(CheckoutPageProvider).deliveryAddress;
  // Only the app's own list can complete one.
  const toChoice = handleAddressAdjustment(selectedAddress)
    ? undefined
    : toAddressChoice(takeAddress, selectedAddress);
  const toList = toPage('NewAddressListPage', {
    from: 'checkout',
    selectedAddress,
    onAddressTap: takeAddress,
    onCreateAddressSuccess: takeAddress,
  });
  (toChoice ?? toList)?.();
}

/** Begins with what is known of the place that the customer has chosen. */
function completeAddress(): void {
  const { zipCode } = Container.get(PlaceProvider).state;
  const selected = Container.get(GlobalAddressProvider).getSelectedAddress();
  const addressPreLoaded = selected ?? (zipCode ? { zipCode } : undefined);
  const next = { from: 'checkout', handleSuccess: takeAddress };
  if (addressPreLoaded) Navigation.showModal('AddressCreatePage', { ...next, addressPreLoaded });
  else Navigation.showModal('AddressZipCodePage', next);
}

interface PlaceQuestion {
  place: Partial<Address>;
  handleContinue: () => void;
  /** What is reported of the two ways on. */
  labels: { continued: string; changed: string };
}

function askAboutPlace({ place, handleContinue, labels }: PlaceQuestion): void {
  const texts = Localized.strings.globalAddress.bottomSheetAdjustAddress;
  const { street, number, city, state, uf, zipCode } = place;
  const lines = [
    [street, number].filter(Boolean).join(', '),
    [city, uf || state].filter(Boolean).join(' - '),
  ];
  Navigation.showOverlay('BottomSheetGlobalAddressAdjustment', {
    textPrimary: texts.textPrimary,
    textSecondary: [...lines, zipCodeInText(zipCode)].filter(Boolean).join('\n'),
    textBtnPrimary: texts.buttonContinue,
    textBtnSecondary: texts.buttonChangeAddress,
    handleOnClose: () => deliveryAddressEvents.questionAnswered('fechar_modal_ajuste_endereco'),
    handleBtnPrimary: () => {
      deliveryAddressEvents.questionAnswered(labels.continued);
      handleContinue();
    },
    handleBtnSecondary: () => {
      deliveryAddressEvents.questionAnswered(labels.changed);
      changeDeliveryAddress();
    },
  });
}

/** Tells that the customer has no address where they want to be served, if they have said where, and helps to one. */
export function addDeliveryAddress(): void {
  const { zipCode } = Container.get(PlaceProvider).state;
  if (!zipCode) {
    completeAddress();
    return;
  }
  if (!Container.get(GlobalAddressProvider).isGlobalAddressEnabled()) {
    const handleCreateAddress = completeAddress;
    Navigation.showOverlay('AccessAvailabilityAddressNotFoundBottomSheet', { zipCode, handleCreateAddress });
    return;
  }
  askAboutPlace({
    place: { ...Container.get(GlobalAddressProvider).getSelectedAddress(), zipCode },
    handleContinue: completeAddress,
    labels: { continued: 'continuar_cadastro_endereco', changed: 'alterar_endereco_cep_nao_cadastrado' },
  });
}

/** The customer wants to add one. */
export function createDeliveryAddress(): void {
  deliveryAddressEvents.newWanted();
  (toNewAddress(takeAddress) ?? addDeliveryAddress)();
}

/** Asks whether the purchase goes to the one address that the customer has where they look, not to their default one. */
export function confirmDeliveryAddress(address: Address): void {
  askAboutPlace({
    place: address,
    handleContinue: () => takeAddress(address),
    labels: { continued: 'continuar_endereco_diferente_principal', changed: 'alterar_endereco_ceps_iguais' },
  });
}

/** Asks which of several addresses with the same postal code is meant. */
export function chooseDeliveryAddress(zipCode: string): void {
  const texts = Localized.strings.globalAddress.bottomSheetAdjustAddress;
  Navigation.showOverlay('BottomSheetGlobalAddressAdjustment', {
    textPrimary: texts.textPrimaryMoreThanOne(zipCodeInText(zipCode)),
    textSecondary: texts.textSecondaryMoreThanOne,
    textBtnPrimary: texts.buttonContinue,
    handleOnClose: () => deliveryAddressEvents.questionAnswered('fechar_modal_ajuste_endereco'),
    handleBtnPrimary: () => {
      deliveryAddressEvents.questionAnswered('continuar_ceps_iguais');
      changeDeliveryAddress();
    },
  });
}
