import { memo } from 'react';
import { Platform } from 'react-native';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Body, Bold, H2 } from '~/app/components/typography';
import { addTestId, formatMoney } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { Order } from '../state/Order';
import { copyText } from './copyText';
import { PaymentBox } from './paymentStyles';

interface YourBilletProps {
  /** What it asks for. */
  amount: number;
  billet: NonNullable<Order['payment']['billet']>;
  onDownloadTap: (url: string) => () => void;
  /** It stands on the order's own page, whose card is its ground. */
  myOrders?: boolean;
}

/** The bank slip that is to be paid. */
export const YourBillet = memo(function YourBillet(props: YourBilletProps) {
  const { billet, amount, onDownloadTap, myOrders = false } = props;
  const { automationTestId, components } = Localized.strings;
  const { disclaimer, title, copy, copySuccess, download } = components.billet;
  const { billetNumber, copyNumber, downloadBillet } = automationTestId.billetComponent;
  const offsetHeight = Platform.OS === 'ios' ? 1 : undefined;
  return (
    <PaymentBox hasGround={!myOrders}>
      <Body>
        {disclaimer[0]}
        <Bold>{disclaimer[1]}</Bold>
        {disclaimer[2]}
      </Body>
      <VSeparator />
      <H2>{title}</H2>
      <H2>{formatMoney(amount)}</H2>
      <VSeparator small />
      <Body selectable {...addTestId(billetNumber)}>
        {billet.number.replace(' ', '\n')}
      </Body>
      <VSeparator />
      <Button.Secondary
        expanded
        text={copy}
        onTap={() => copyText(billet.number, copySuccess, offsetHeight)}
        {...addTestId(copyNumber)}
      />
      <VSeparator small />
      <LinkButton expanded text={download} onTap={onDownloadTap(billet.url)} {...addTestId(downloadBillet)} />
    </PaymentBox>
  );
});
