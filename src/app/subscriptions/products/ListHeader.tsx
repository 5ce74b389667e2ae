import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import type { Product } from '~/app/catalogue';
import { Touchable } from '~/app/components/touchable';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { InformativeMessage } from '../components/InformativeMessage';
import { Label } from '../components/Label';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { COMPONENTS_CONSTANTS } from '../texts/componentsConstants';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';

interface ListHeaderProps {
  /** An order is under way. */
  showTrackingAlert: boolean;
  addNewProduct: (product: Product) => void;
  testID: string;
}

const { TITLE, TRACKING_ALERT_TITLE, TRACKING_ALERT_MESSAGE } = PAGES_CONSTANTS.EDIT_PRODUCTS.PAGE_OPTIONS;

/** What stands above the products: why they can't be changed, or the way to more of them. */
export const ListHeader = memo(function ListHeader({
  showTrackingAlert,
  addNewProduct,
  testID,
}: ListHeaderProps) {
  const canSearch = useContainer(SubscriptionFlags, state => state.searchEditProduct);
  const { addProducts, editProducts } = Localized.strings.subscriptions;
  return (
    <View style={{ padding: 16, rowGap: 16 }}>
      <Label
        role="heading"
        fontWeight={tokens.fontWeightBold}
        fontSize={tokens.fontSizeSmall}
        testID={`${testID}-title`}
      >
        {TITLE}
      </Label>
      {showTrackingAlert && (
        <InformativeMessage
          centralized
          icon="zqicon-warning"
          iconColor={tokens.colorFeedbackNegative500}
          backgroundColor={tokens.colorFeedbackNegative100}
          testID={`${testID}-informative-message`}
        >
          <Label fontWeight={tokens.fontWeightBold} testID={`${testID}-informative-message-tracking-title`}>
            {TRACKING_ALERT_TITLE}
          </Label>
          <Label testID={`${testID}-informative-message-tracking-message`}>{TRACKING_ALERT_MESSAGE}</Label>
        </InformativeMessage>
      )}
      {canSearch && !showTrackingAlert && (
        <View style={{ rowGap: 8 }}>
          <Label testID={`${testID}-add-product-title`}>{editProducts.searchProductTitle}</Label>
          <SearchEntry
            accessibilityLabel={addProducts.startSearching}
            onPress={() => Navigation.push('SubscriptionAddProducts', { addNewProduct })}
            testID={`${testID}-add-product-button`}
          >
            <Label fontColor={tokens.colorContent500}>{editProducts.searchProductPlaceholder}</Label>
            <Icon symbol="zqicon-search" size="medium" color={tokens.colorSubscription500} />
          </SearchEntry>
        </View>
      )}
      <Label
        role="heading"
        fontWeight={tokens.fontWeightBold}
        fontSize={tokens.fontSizeTiny}
        testID={`${testID}-subtitle`}
      >
        {COMPONENTS_CONSTANTS.COMPONENTS.LIST_PRODUCTS.HEADER_TITLE}
      </Label>
    </View>
  );
});

const SearchEntry = styled(Touchable)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 48,
  paddingHorizontal: 16,
  borderWidth: tokens.borderWidthHairline,
  borderRadius: tokens.borderRadiusRounded,
  borderColor: tokens.colorBackground500,
});
