import { useEffect } from 'react';
import { useMembreVoucher } from '../../../providers/MemberVoucherProvider';
import { useVoucher } from '../../../providers/VoucherProvider';

/** What the programme tells of one exchange alone. Nothing of the one that was looked at before counts. */
export function useExchangeDetails(voucherNumber: string) {
  const held = useMembreVoucher();
  const { changes } = useVoucher();
  const { getVoucherDetails, isLoadingVoucherDetail: isLoading } = held;
  const isHeld = held.voucherDetails?.VoucherNumber === voucherNumber && !isLoading;
  const hasSku = Object.keys(held.skuDetails).length > 0;
  const reload = () => void getVoucherDetails(voucherNumber);

  // biome-ignore lint/correctness/useExhaustiveDependencies: after a change it may have been taken back
  useEffect(() => void getVoucherDetails(voucherNumber), [getVoucherDetails, voucherNumber, changes]);

  return {
    voucher: isHeld ? held.voucherDetails : undefined,
    sku: isHeld && hasSku ? held.skuDetails : undefined,
    transaction: isHeld ? held.transactionDetails : undefined,
    hasFailed: !isHeld && !isLoading && held.failedDetails === voucherNumber,
    reload,
  };
}

export type ExchangeDetails = ReturnType<typeof useExchangeDetails>;
