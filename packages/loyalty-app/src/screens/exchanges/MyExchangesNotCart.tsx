/*
 * Loads the member's vouchers into one list and splits it into two tabs on the device. The
 * provider holds the data, the offset and whether more can be fetched; this screen keeps just the
 * chosen tab. Mounting and a new value of `changes` fetch the vouchers again.
 */
import { FlashList } from '@shopify/flash-list';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { navigate } from '../../core/navigation';
import { ErrorApi } from '../../kit/ErrorApi';
import { LoadingSticks } from '../../kit/LoadingSticks';
import { useMembreVoucher } from '../../providers/MemberVoucherProvider';
import { useVoucher } from '../../providers/VoucherProvider';
import { EmptyReturnScreenNavigation, ExchangesFrame, MoreButton } from './ExchangesFrame';
import { VoucherCardNotCart } from './VoucherCardNotCart';

/**
 * Stands outside the component so that its identity is stable; made anew in a render, it would
 * remount the separators.
 */
const Gap = () => <View style={{ height: 16 }} />;

/** The member's vouchers, one for each exchange. */
export function MyExchangesNotCart() {
  const { memberVoucherData, isLoadingMemberVoucher, offset, hasMore, getVouchers, getMoreVouchers } =
    useMembreVoucher();
  const { changes } = useVoucher();
  const [isRecent, setIsRecent] = useState(true);
  // An available voucher gives true and belongs to the recent tab. One with ORA_VOUC_STATUS_CANC
  // gives false, which equals isRecent once the finished tab is open.
  const vouchers = memberVoucherData?.filter(
    ({ StatusCode }) => (StatusCode === 'ORA_VOUC_STATUS_AVLBL') === isRecent,
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: after a change there is something else to see
  useEffect(() => void getVouchers(), [getVouchers, changes]);

  // Loading takes the whole screen at offset 0; beyond that it shows in the footer button. Null
  // data means failure, while undefined data draws nothing below the tabs.
  return (
    <ExchangesFrame isRecent={isRecent} onChange={setIsRecent}>
      {isLoadingMemberVoucher && offset === 0 ? (
        <LoadingSticks />
      ) : memberVoucherData === null ? (
        <ErrorApi hasButton buttonAction={() => void getVouchers()} />
      ) : (
        vouchers && (
          <FlashList
            key={String(isRecent)}
            data={vouchers}
            keyExtractor={({ VoucherNumber }) => VoucherNumber}
            contentContainerStyle={{ padding: 16 }}
            ItemSeparatorComponent={Gap}
            ListEmptyComponent={EmptyReturnScreenNavigation}
            ListFooterComponent={
              hasMore ? (
                <MoreButton loading={isLoadingMemberVoucher} onPress={() => void getMoreVouchers()} />
              ) : null
            }
            renderItem={({ item }) => (
              <VoucherCardNotCart
                description={item.Description}
                statusCode={item.StatusCode}
                statusDescription={item.VoucherCustomStatus}
                imgUrl={item.VoucherImage_c}
                creationDate={item.CreationDate}
                onPress={() => navigate('VoucherDetail', { item, done: !isRecent })}
              />
            )}
          />
        )
      )}
    </ExchangesFrame>
  );
}
