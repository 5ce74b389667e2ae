import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import { PaymentHistoryScreen } from './PaymentHistoryScreen';

/** The paper of one charge. */
export function InvoiceScreen({ route }: ScreenProps<{ invoiceLink?: string }>) {
  const WebPage = useRefInject('WebPage');
  const link = route.params?.invoiceLink;
  return link ? <WebPage uri={link} title="Comprovante" /> : <PaymentHistoryScreen />;
}
