/*
 * Shows the invoice link from the route params in an injected web page component.
 */
import { type ScreenProps, useRefInject } from '@zq-bc/ports';

/** The paper of one charge. */
export function InvoiceScreen({ route }: ScreenProps<'prime/invoice'>) {
  // The capital letter matters: JSX takes a lowercase tag for a built-in element, not for this
  // variable.
  const WebPage = useRefInject('WebPage');
  return <WebPage uri={route.params.invoiceLink} title="Comprovante" />;
}
