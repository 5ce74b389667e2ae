import { useRefInject } from '@zq-bc/ports';
import {
  Helper,
  type PbmActivation,
  type PbmAuthorization,
  type SubscriptionFlowData,
} from '@zq-bc-subscription/business-impl/contracts';
import { useEffect, useState } from 'react';

/** A laboratory's discount for a product: whose it is, and whether the laboratory gives it. */
export function usePbmDiscount(data: SubscriptionFlowData) {
  const controller = useRefInject('ISubscriptionCustomizeController');
  const discount = useRefInject('IPBMDiscountController');
  const analytics = useRefInject('SubscriptionCustomizeAnalytics');
  const { sku, cpfPbm = '' } = data;
  const [isPbm, setPbm] = useState(data.isPbm);
  const [cpf, setCpf] = useState(Helper.formatCpf(cpfPbm));
  const [refusal, setRefusal] = useState<string>();
  const [authorization, setAuthorization] = useState<PbmAuthorization>();

  useEffect(() => {
    if (!isPbm) return;
    const take = (found?: PbmAuthorization) => {
      setAuthorization(found);
      setCpf(typed => typed || Helper.formatCpf(found?.cpf));
    };
    controller.pbmAuthorizationForSubscription(sku).then(take, () => {
      // The customer can type the CPF.
    });
  }, [controller, isPbm, sku]);
  useEffect(() => () => discount.unsubscribe(), [discount]);

  /** Who joins the programme after its "no" has the discount, too: `onJoined` hears of that. */
  const approve = (activation: PbmActivation, onJoined: () => void) =>
    new Promise<boolean>(resolve => {
      let isRefused = false;
      setRefusal(undefined);
      discount.subscribe({
        onLoad: () => setRefusal(undefined),
        onSuccess() {
          resolve(true);
          if (isRefused) onJoined();
          isRefused = false;
        },
        onError(message) {
          analytics.send('customizeOpenErrorBottomSheet', data);
          isRefused = true;
          setRefusal(message);
          resolve(false);
        },
      });
      if (!controller.checkCPFforPBMApproval(activation)) resolve(true);
    });

  return {
    isPbm,
    isCpfDue: controller.isDiscountForCPFAuthorized(data, authorization),
    cpf,
    setCpf(typed: string) {
      if (refusal) analytics.send('customizeInsertCpf', data);
      setRefusal(undefined);
      setCpf(typed);
    },
    refusal,
    approve,
    giveUp() {
      analytics.send('customizeWithoutDiscount', data);
      setRefusal(undefined);
      setPbm(false);
    },
  };
}
