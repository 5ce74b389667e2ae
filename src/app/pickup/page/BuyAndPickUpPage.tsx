import { useColumn } from '@zq-bc/design-system';
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { ShippingProvider } from '~/app/cart/shared';
import { Root } from '~/app/components/layout';
import { AppPageComponent } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { pickUpEvents } from '../choice/pickUpEvents';
import { NewBuyAndPickUpTabs } from '../PickUpStore';
import { PickUpTabBar } from './PickUpTabBar';
import { StoresByRegion } from './StoresByRegion';
import { StoresByZipCode } from './StoresByZipCode';
import { StoresNearby } from './StoresNearby';

const { LOCATION, ZIPCODE } = NewBuyAndPickUpTabs;

function StoreSearches({ pageKey }: { pageKey: string }) {
  const { width } = useColumn();
  const showPharmacyPartial = useContainer(ShippingProvider, state => state.showPharmacyPartial);
  const [selectedTab, setSelectedTab] = useState(LOCATION);
  const { searchNearestStoresByLocation, searchNearestStoresByZipcode } = Localized.strings.buyAndPickUp;
  const routes = [
    { key: 'location', title: searchNearestStoresByLocation(showPharmacyPartial) },
    { key: 'zipCode', title: searchNearestStoresByZipcode(showPharmacyPartial) },
  ];
  const onChangeTab = (tab: NewBuyAndPickUpTabs) => {
    pickUpEvents.openTab(tab);
    setSelectedTab(tab);
    Keyboard.dismiss();
  };

  const renderTab = (tab: NewBuyAndPickUpTabs) => {
    const place = {
      buyAndPickupTab: tab,
      pageKey,
      onGotoPage: () => onChangeTab(tab === LOCATION ? ZIPCODE : LOCATION),
    };
    if (tab === LOCATION) return <StoresNearby {...place} />;
    if (!showPharmacyPartial) return <StoresByZipCode {...place} />;
    return <StoresByRegion {...place} isShown={selectedTab === ZIPCODE} />;
  };
  return (
    <TabView
      navigationState={{ index: selectedTab, routes }}
      initialLayout={{ width }}
      onIndexChange={onChangeTab}
      renderTabBar={() => (
        <PickUpTabBar titles={routes.map(({ title }) => title)} index={selectedTab} onSelect={onChangeTab} />
      )}
      renderScene={({ route }) => {
        const tab = route.key === 'location' ? LOCATION : ZIPCODE;
        const isHidden = tab !== selectedTab;
        return (
          // The neighbouring tab is there already, but nobody gets into it by keyboard or screen reader.
          <View aria-hidden={isHidden} {...{ inert: isHidden }} style={{ flex: 1 }}>
            {renderTab(tab)}
          </View>
        );
      }}
    />
  );
}

/** Finds a store that can hand the cart's products out: near the customer, or anywhere else. */
export class BuyAndPickUpPage extends AppPageComponent {
  override render() {
    return (
      <Root>
        <StoreSearches pageKey={this.props.route.key} />
      </Root>
    );
  }
}
