import { Root } from '~/app/components/layout';
import { pageTitles } from '~/app/core/texts';
import { Label } from '../components/Label';

/** Keeps its place in the list of pages; nothing leads here. */
export const PaymentsMethodsPage = () => (
  <Root>
    <Label>{pageTitles.paymentMethods}</Label>
  </Root>
);
