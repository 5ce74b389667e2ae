import { useEffect } from 'react';
import { useMembreVoucher } from '../../providers/MemberVoucherProvider';

/** What the programme tells of one exchange alone. Nothing of the one that was looked at before counts. */
export function useExchangeDetails(voucherNumber: string) {
  const held = useMembreVoucher();
  const { getVoucherDetails } = held;
  const isHeld = held.voucherDetails?.VoucherNumber === voucherNumber && !held.isLoadingVoucherDetail;

  useEffect(() => void getVoucherDetails(voucherNumber), [getVoucherDetails, voucherNumber]);

  return {
    voucher: isHeld ? held.voucherDetails : undefined,
    sku: isHeld ? held.skuDetails : undefined,
    transaction: isHeld ? held.transactionDetails : undefined,
    hasFailed: !isHeld && !held.isLoadingVoucherDetail && held.errorLoadingData,
    reload: () => void getVoucherDetails(voucherNumber),
  };
}

export type ExchangeDetails = ReturnType<typeof useExchangeDetails>;
