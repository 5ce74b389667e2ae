import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Scroll } from '~/app/components/layout';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ContactButtons } from '../contact/ContactButtons';
import { cancellationEvents } from './cancellationEvents';
import { ExchangeModal } from './ExchangeModal';
import type { ProductsType } from './findCancellation';
import { ActionFooterBuy, CancellationTitle } from './pieces';

export interface ContactSacParams {
  orderNumber?: string;
  /** The order can be exchanged or returned. */
  showBanner?: boolean;
  sellerZQ?: boolean;
  productsType?: ProductsType;
}

/** Customer service, for orders that the app can't cancel any more. */
export function ContactSacPage({ route: { params = {} } }: PageProps<'ContactSacPage'>) {
  const { orderNumber = '', showBanner = false, sellerZQ, productsType } = params;
  const { getDescriptionSac, errorCancellationDescription, primaryFooter } =
    Localized.strings.cancellationOrder.orderDetail.orderCancelled;
  const [isExplained, setIsExplained] = useState(false);

  const open = useEffectEvent(() => cancellationEvents.serviceShown(params));
  useEffect(() => open(), []);

  function explain() {
    cancellationEvents.exchangeExplained(params);
    setIsExplained(true);
  }

  function returnToList() {
    cancellationEvents.serviceLeft(params);
    Navigation.push('OrderListPageThemed');
  }

  return (
    <Page>
      <Scroll contentContainerStyle={{ paddingHorizontal: '5%', paddingVertical: 24 }}>
        <CancellationTitle text={getDescriptionSac(orderNumber)} />
        <CancellationDescriptionBold {...errorCancellationDescription} />
        <ContactButtons
          activatedAnalytics
          isCancellationDevolution={showBanner}
          {...{ orderNumber, sellerZQ, showBanner, productsType }}
        />
        {showBanner && (
          <Banner
            accessibilityRole="button"
            accessibilityLabel={Localized.strings.cancellationOrder.infoChangeReturn.title5}
            onPress={explain}
            {...addTestId('bannerExchangeOrDevolution')}
          >
            <BannerText>{Localized.strings.cancellationOrder.infoChangeReturn.title3}</BannerText>
            <AssetImage value="icon.custom.orderCancellation.bannerExchangeOrDevolution" height={72} />
          </Banner>
        )}
      </Scroll>
      <ActionFooterBuy text={primaryFooter} onTap={returnToList} />
      <ExchangeModal visible={isExplained} closeModal={() => setIsExplained(false)} />
    </Page>
  );
}

interface FourParts {
  text: string;
  text2: string;
  text3: string;
  text4: string;
}

const CancellationDescriptionBold = ({ text, text2, text3, text4 }: FourParts) => (
  <Paragraph>
    {text}
    <Strong>{text2}</Strong>
    {text3}
    <Strong>{text4}</Strong>
  </Paragraph>
);

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Paragraph = styledText('medium', 'regular', ({ redesignTheme }) => ({
  marginTop: 16,
  color: redesignTheme.color.gray.xmedium,
  lineHeight: 24,
}));
const Strong = styled(Text)(({ fontFamily }) => ({ fontFamily: fontFamily.OpenSans.medium }));
const Banner = styled(Touchable)(({ color }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  marginTop: 16,
  padding: 16,
  borderRadius: 8,
  backgroundColor: color.global.neutral.background,
}));
const BannerText = styledText('xMedium', 'bold', { flex: 1, lineHeight: 24 });
