import { TextField } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type TextInputInstance, View } from 'react-native';
import { Container } from '~/app/core/container';
import { PbmStatusType } from '~/app/core/enums';
import { isCPF, removeMaskCpf } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { PriceProvider } from '~/app/core/region';
import { Localized } from '~/app/core/texts';
import { joinProgramme, type PbmActivationResult, PbmProvider } from '~/app/laboratory';
import { countUnits } from '../countUnits';
import { SubscriptionProvider } from '../data/SubscriptionProvider';
import { SubscriptionFlags } from '../SubscriptionFlags';
import type { SubscriptionFlowParams } from '../SubscriptionFlowParams';
import { renderToastPbmResultError, subscribe } from '../subscribe';
import { subscribingEvents } from '../subscribingEvents';
import { CustomizeForm } from './CustomizeForm';
import { PbmDiscountErrorBottomSheet } from './PbmDiscountErrorBottomSheet';
import { SubscriptionCustomizePbmBottomSheet } from './SubscriptionCustomizePbmBottomSheet';
import { SubscriptionLabDiscount } from './SubscriptionLabDiscount';
import { useDeliveryChoice } from './useDeliveryChoice';

const CPF_MASK = { mask: '999.999.999-99' };
/** A sheet that closes has the focus until it has gone. */
const FOCUS_AFTER = 400;

function Customize({ params, routeKey }: { params: SubscriptionFlowParams; routeKey: string }) {
  const { product, from } = params;
  const choice = useDeliveryChoice(params);
  const [loading, submit] = useSubmission();
  const [cpf, setCpf] = useState<string>();
  const [typedCpf, setTypedCpf] = useState('');
  const [acceptedCpf, setAcceptedCpf] = useState(choice.item?.cpfPbm);
  const retries = useRef(0);
  const isSheetOpen = useRef(false);
  const field = useRef<TextInputInstance>(null);
  const { labDiscount } = Localized.strings.subscriptions.customizeSubscription;
  const { maximumLimitRetry } =
    Localized.strings.subscriptions.pbmCustomizeBottomSheet.pbmDiscountErrorBottomSheet;

  /** Without an answer the customer types it. */
  async function handlerGetCpf() {
    const keep = (found?: { cpf: string }) => setCpf(found?.cpf);
    await Container.get(SubscriptionProvider).getPbmAuthorizationForSubscription(product.sku, keep, () => {});
  }
  const onInit = useEffectEvent(async () => {
    const flags = Container.get(SubscriptionFlags);
    await flags.getFlagOnce('subscriptionOnboardingAddress');
    void flags.getFlagOnce('pbmCheckout');
    subscribingEvents.laboratoryPageOpened(Boolean(choice.item));
    if (from !== 'PDP') await handlerGetCpf();
  });
  useEffect(() => void onInit(), []);

  function handleTypedCpf(text: string) {
    setTypedCpf(text);
    setAcceptedCpf(isCPF(text) ? removeMaskCpf(text) : undefined);
  }
  function handleWithoutPBM() {
    const { handleActivatePbmDiscount: _, ...plain } = params;
    Navigation.navigate('CustomizeSubscriptionPage', plain);
  }
  function handlePbmResultError() {
    const { sku, skuString } = product;
    if (Navigation.isOpen(routeKey)) Navigation.navigate('ProductDetailPage', { sku, skuString });
    renderToastPbmResultError();
  }
  async function createUpdateSubscriptionCart(cpfPbm: string) {
    const { quantity, period, frequency } = choice;
    const item = { sku: String(product.sku), quantity, period, frequency, cpfPbm };
    await subscribe(item, { params, routeKey, origin: 'ORIGIN_CART_WITH_PBM' });
  }
  async function handlePbmProviderSuccess(result: PbmActivationResult, cpfPbm: string) {
    if (result.status === PbmStatusType.cadastro) {
      // What was chosen stays beneath.
      if (Navigation.isOpen(routeKey)) joinProgramme(result, product, cpfPbm, () => handleCpf(cpfPbm));
      return;
    }
    if (!result.product || result.status !== PbmStatusType.sucesso) {
      handlePbmResultError();
      return;
    }
    params.handleActivatePbmDiscount?.(result);
    await createUpdateSubscriptionCart(cpfPbm);
  }
  async function activate(cpfPbm: string) {
    choice.keepAddress();
    const { sku, skuString } = product;
    const { inCart, added } = countUnits(params);
    const { branchIdBranchStockIdWhenUserOpenApp } = Container.get(PriceProvider).state;
    const units = {
      sku,
      skuString,
      qty: inCart + added,
      cpf: cpfPbm,
      recipeData: null,
      branchIdBranchStockIdWhenUserOpenApp,
    };
    const answer = await Container.get(PbmProvider).activate(units, 'CustomizeSubscriptionPbmPage');
    if (!answer.error) await handlePbmProviderSuccess(answer.data.activatePbm, cpfPbm);
    else if (Navigation.isOpen(routeKey)) handlerRetry(cpfPbm);
  }
  const handleCpf = (cpfPbm: string) => void submit(() => activate(cpfPbm));

  function handlerRetry(cpfPbm: string) {
    /** Closes the sheet, once, and goes on. */
    const leaveFor = (next: () => void) => () => {
      if (!isSheetOpen.current) return;
      isSheetOpen.current = false;
      Navigation.dismissModal();
      next();
    };
    const withoutDiscount = leaveFor(handleWithoutPBM);
    const tryAgain = leaveFor(() => {
      retries.current += 1;
      handleCpf(cpfPbm);
    });
    isSheetOpen.current = true;
    Navigation.showModal('SubscriptionBottomSheet', {
      children: (
        <PbmDiscountErrorBottomSheet
          maximumLimit={retries.current}
          tryAgain={tryAgain}
          withoutDiscount={withoutDiscount}
        />
      ),
      handlerClose: retries.current < maximumLimitRetry ? tryAgain : withoutDiscount,
    });
  }
  function handleNext() {
    if (acceptedCpf) {
      handleCpf(removeMaskCpf(acceptedCpf));
      return;
    }
    const focus = () => setTimeout(() => field.current?.focus(), FOCUS_AFTER);
    const children = <SubscriptionCustomizePbmBottomSheet focus={focus} onPress={handleWithoutPBM} />;
    Navigation.showModal('SubscriptionBottomSheet', { children });
  }
  return (
    <CustomizeForm
      testID="customize-subscription-pbm"
      product={product}
      choice={choice}
      loading={loading}
      onConfirm={handleNext}
    >
      <SubscriptionLabDiscount cpf={cpf} acceptedCpf={acceptedCpf} setAcceptedCpf={setAcceptedCpf} />
      <View style={{ padding: 16, paddingBottom: 0 }}>
        <TextField
          fullWidth
          label={acceptedCpf && !typedCpf ? labDiscount.field.otherLabel : labDiscount.field.label}
          mask={CPF_MASK}
          keyboardType="numeric"
          inputRef={field}
          value={typedCpf}
          onChangeText={handleTypedCpf}
          error={typedCpf.length === CPF_MASK.mask.length && !isCPF(typedCpf)}
          errorMessage={labDiscount.field.error}
        />
      </View>
    </CustomizeForm>
  );
}

/** Settles the same for a product that a laboratory's programme makes cheaper, which needs the customer's CPF. */
export function CustomizeSubscriptionPbmPage({
  route: { params, key },
}: PageProps<'CustomizeSubscriptionPbmPage'>) {
  return params ? <Customize params={params} routeKey={key} /> : null;
}
