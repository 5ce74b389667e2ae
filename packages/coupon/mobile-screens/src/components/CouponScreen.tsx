import { Frame, type Load, Loaded, type Notice } from '@zq-bc/ports';
import { LOAD_FAILURE, type MappedCoupon } from '@zq-bc-coupon/business-impl/contracts';
import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';

interface CouponsProps {
  load: Load<readonly MappedCoupon[]>;
  children: (coupons: readonly MappedCoupon[]) => ReactNode;
}

export const Coupons = (props: CouponsProps) => (
  <Loaded {...props} symbol="zqicon-ticket-discount" failure={LOAD_FAILURE} />
);

interface CouponScreenProps extends Pick<CouponsProps, 'load'> {
  notice?: Notice;
  heading: ReactElement;
  /** Stands below the heading when there are no coupons. */
  whenEmpty?: ReactElement;
  renderItem: (coupon: MappedCoupon) => ReactElement;
}

/** A list of coupons, with what there is to say about the last thing that the customer did. */
export function CouponScreen({ load, notice, heading, whenEmpty, renderItem }: CouponScreenProps) {
  // What stands in place of the coupons tells it already.
  const isTold = notice?.message === LOAD_FAILURE && whenEmpty && !load.data?.length;
  return (
    <Frame isWhole notice={isTold ? undefined : notice}>
      <Coupons load={load}>
        {coupons => (
          <FlatList
            data={coupons}
            keyExtractor={({ cds }) => cds}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
            ListHeaderComponent={heading}
            ListEmptyComponent={whenEmpty}
            renderItem={({ item }) => renderItem(item)}
          />
        )}
      </Coupons>
    </Frame>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 16, padding: 16 } });
