/*
 * Shows one card per partner with its logo and what a purchase there earns. The whole card is a
 * single press target, so its texts are joined into one label for screen readers. A press
 * navigates to the partner's page and hands over the very object that the card was drawn from.
 */
import { useColumn } from '@zq-bc/design-system';
import { View } from 'react-native';
import { navigate } from '../core/navigation';
import { Carousel } from './Carousel';
import { PartnerLogo } from './PartnerLogo';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, ValuePx } from './theme';

/**
 * Travels whole as the route parameter of PartnerDetail, so a change of shape here also affects
 * what that page receives.
 */
export interface EarningPartner {
  /** The logo's key, such as "pomar-doce". */
  name: string;
  title: string;
  /** "5 zolt" */
  zoltValueTitle: string;
  /** "a cada R$ 20" */
  zoltValueSubtitle: string;
  /** "Até 500 zolt por compra" */
  maxZoltPerPurchase?: string;
}

/** What purchases at the partners earn. A tap opens the partner's page. */
export function PartnerReaisCarousel({ data }: { data: readonly EarningPartner[] }) {
  // A column of 408 gives a side of 180 and a logo of 132. Logo box and text box share this width,
  // which keeps the divider between them as wide as the logo area.
  const side = (useColumn().width - 48) / 2;
  return (
    <Carousel
      data={data}
      style={{ marginTop: ValuePx(24) }}
      renderItem={partner => {
        // The object is kept under its own name besides being taken apart, because navigate needs
        // all of it.
        const { name, title, zoltValueTitle, zoltValueSubtitle, maxZoltPerPurchase } = partner;
        // The filter leaves out a missing maximum, so the label ends cleanly: "Pomar Doce, 5 zolt,
        // a cada R$ 20" has no trailing comma.
        return (
          <Item
            accessibilityLabel={[title, zoltValueTitle, zoltValueSubtitle, maxZoltPerPurchase]
              .filter(Boolean)
              .join(', ')}
            onPress={() => navigate('PartnerDetail', { partner })}
          >
            <LogoView style={{ width: side, height: side }}>
              <PartnerLogo partnerName={name} size={side - 48} />
            </LogoView>
            <TextContainer style={{ width: side }}>
              <Text type="headline" bold>
                {zoltValueTitle}
              </Text>
              <Text type="cap1" bold>
                {zoltValueSubtitle}
              </Text>
              {Boolean(maxZoltPerPurchase) && (
                <Text type="cap2" style={{ marginTop: ValuePx(4) }}>
                  {maxZoltPerPurchase}
                </Text>
              )}
            </TextContainer>
          </Item>
        );
      }}
    />
  );
}

const Item = styled(Touchable)(theme => ({
  alignItems: 'center',
  marginRight: ValuePx(8),
  borderWidth: ValuePx(2),
  borderRadius: 8,
  borderColor: theme.colorsZolt.greys.grey2,
}));
/**
 * Has no border of its own, since Item draws the frame around logo and text.
 */
const LogoView = styled(View)({ alignItems: 'center', justifyContent: 'center' });
/**
 * The minimum height keeps cards with and without a maximum equally tall as long as the text fits.
 * The top border is the line that parts the text from the logo.
 */
const TextContainer = styled(View)(theme => ({
  minHeight: ValuePx(88),
  justifyContent: 'center',
  paddingLeft: ValuePx(16),
  borderTopWidth: ValuePx(2),
  borderColor: theme.colorsZolt.greys.grey2,
}));
