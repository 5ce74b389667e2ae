/*
 * Offers a phone row and a mail row that open the matching `tel:` or `mailto:` address. Both go
 * through one handler, which can first report the choice together with what the caller knows of
 * the order.
 */
import { openAddress } from '@zq-bc/ports';
import { AssetImage } from '~/app/components/asset-image';
import { DividerGray } from '~/app/components/layout';
import { Touchable } from '~/app/components/touchable';
import { BodyBold, styledText } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { type ContactOrigin, contactEvents } from './contactEvents';

/**
 * Apart from the switch, the props are the origin itself: the component gathers them with a rest
 * pattern and passes them on to the events unread.
 */
interface ContactButtonsProps extends ContactOrigin {
  activatedAnalytics?: boolean;
}

/** Calls or writes to customer service. */
export function ContactButtons({ activatedAnalytics, ...origin }: ContactButtonsProps) {
  const { contact, orderDetail } = Localized.strings;

  function open(channel: 'phone' | 'mail', address: string) {
    // Reported before the address is opened, as that may take the customer out of the app. Without
    // the flag nothing is sent, but the address opens all the same.
    if (activatedAnalytics) contactEvents.chosen(channel, origin);
    openAddress(address);
  }

  return (
    <>
      <Row
        accessibilityRole="button"
        onPress={() => open('phone', `tel:${contact.phone}`)}
        {...addTestId('phoneButton')}
      >
        <BodyBold>{contact.phone}</BodyBold>
        <Call>{orderDetail.orderCancelled.call}</Call>
      </Row>
      <DividerGray />
      <Row
        accessibilityRole="button"
        onPress={() => open('mail', `mailto:${contact.email}`)}
        {...addTestId('mailButton')}
      >
        <BodyBold style={{ flexShrink: 1 }}>{contact.email}</BodyBold>
        <AssetImage value="icon.atomic.chevronRightBlack" size="xsmall" />
      </Row>
    </>
  );
}

const Row = styled(Touchable)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
  paddingVertical: 24,
});
const Call = styledText('small', 'bold', ({ redesignTheme }) => ({
  color: redesignTheme.color.brand.brand500,
  letterSpacing: 0.5,
}));
