import { CardInformative } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import { HSeparator, VSeparator } from '~/app/components/layout';
import { Body } from '~/app/components/typography';
import { addTestId, capitalizeText } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { StoreButtonsGenerate } from '../buttons/StoreButtonsGenerate';
import { capitalizeAddress } from '../info/capitalizeAddress';
import { StoreDistance } from '../info/StoreDistance';
import { NameText } from '../info/storeTexts';
import type { Position, Store } from '../Store';
import { StoreClosingHour } from './StoreClosingHour';
import { StoreIsOpen } from './StoreIsOpen';
import { StoreOpenHours } from './StoreOpenHours';

interface StoreComponentProps {
  store: Pick<Store, 'name'> &
    Partial<Pick<Store, 'fullTime' | 'schedule' | 'location' | 'priceRange' | 'mobilePhone'>>;
  /** As it is to be shown */
  address: string;
  userLocation?: Position | null;
  /** The whole week's hours instead of today's */
  showFullSchedule?: boolean;
  /** Who picks the order up, when it isn't the customer */
  whoPickUpName?: string;
  cancelledOrder?: boolean;
  orderDetailPage?: boolean;
  showStoreActions?: boolean;
}

/** The store where an order is, or will be, picked up. */
export const StoreComponent = memo(function StoreComponent(props: StoreComponentProps) {
  const { store, address, userLocation, showFullSchedule, whoPickUpName, showStoreActions } = props;
  const { cancelledOrder, orderDetailPage = false } = props;
  const { checkout, orderDetail, automationTestId } = Localized.strings;
  const { storeName, storeAddress } = automationTestId.checkoutPage.storeDetails;
  const hours = { fullTime: store.fullTime, schedule: store.schedule };
  return (
    <View>
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 }}>
        <View style={{ flexShrink: 1 }}>
          <NameText {...addTestId(storeName)}>{capitalizeText(store.name)}</NameText>
          {showFullSchedule && <StoreIsOpen {...hours} />}
        </View>
        {userLocation && <StoreDistance location={store.location} userLocation={userLocation} />}
      </View>
      <VSeparator small />
      <Body numberOfLines={3} {...addTestId(storeAddress)}>
        {capitalizeAddress(address)}
      </Body>
      {whoPickUpName && (
        <Body numberOfLines={3}>{`${checkout.whoPickUp.withdrawnBy} ${capitalizeText(whoPickUpName)}`}</Body>
      )}
      {showFullSchedule ? (
        <StoreOpenHours {...hours} />
      ) : (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }}>
          <StoreIsOpen {...hours} />
          <HSeparator small />
          <StoreClosingHour {...hours} />
        </View>
      )}
      {showStoreActions && <StoreButtonsGenerate store={store} userLocation={userLocation} />}
      {orderDetailPage && !cancelledOrder && (
        <>
          <VSeparator />
          <CardInformative
            fullWidth
            color="informative"
            iconName="zqicon-info-circle"
            label={orderDetail.pickup.disclaimer3}
            numberOfLabelLines={4}
          />
        </>
      )}
    </View>
  );
});
