import { memo } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Localized } from '~/app/core/texts';
import { orderDetailEvents } from '../detail/orderDetailEvents';

interface InvoiceProps {
  onDownloadTap?: () => void;
  loading?: boolean;
}

/** Opens an order's invoice. */
export const Invoice = memo(function Invoice({ onDownloadTap, loading }: InvoiceProps) {
  function open() {
    orderDetailEvents.invoiceOpened();
    onDownloadTap?.();
  }
  return (
    <View style={{ marginBottom: 24 }}>
      <Button.Secondary
        small
        expanded
        text={Localized.strings.components.invoice.see_invoice}
        loading={loading}
        onTap={open}
      />
    </View>
  );
});
