import { Keyboard } from 'react-native';
import { ShippingProvider } from '~/app/cart/shared';
import { Root } from '~/app/components/layout';
import { TabPages } from '~/app/components/tab-pages';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { pickUpEvents } from '../choice/pickUpEvents';
import { NewBuyAndPickUpTabs } from '../PickUpStore';
import { PickUpTabBar } from './PickUpTabBar';
import { type RegionAddress, StoresByRegion } from './StoresByRegion';
import { StoresByZipCode } from './StoresByZipCode';
import { StoresNearby } from './StoresNearby';

const { LOCATION, ZIPCODE } = NewBuyAndPickUpTabs;

export interface PickUpParams {
  /** Where the order would be delivered: the district in which stores are looked for at first. */
  selectedAddress?: RegionAddress;
}

function StoreSearches({ pageKey, selectedAddress }: PickUpParams & { pageKey: string }) {
  const showPharmacyPartial = useContainer(ShippingProvider, state => state.showPharmacyPartial);
  const { searchNearestStoresByLocation, searchNearestStoresByZipcode } = Localized.strings.buyAndPickUp;
  const tabs = [
    { name: LOCATION, label: searchNearestStoresByLocation(showPharmacyPartial) },
    { name: ZIPCODE, label: searchNearestStoresByZipcode(showPharmacyPartial) },
  ];
  const onChangeTab = (tab: NewBuyAndPickUpTabs) => {
    pickUpEvents.tabChanged(tab);
    Keyboard.dismiss();
  };
  return (
    <TabPages tabs={tabs} bar={PickUpTabBar} onChange={onChangeTab}>
      {(tab, isVisible, show) => {
        const onGotoPage = () => show(tab === LOCATION ? ZIPCODE : LOCATION);
        const place = { buyAndPickupTab: tab, pageKey, onGotoPage };
        if (tab === LOCATION) return <StoresNearby {...place} />;
        if (!showPharmacyPartial) return <StoresByZipCode {...place} />;
        return <StoresByRegion {...place} selectedAddress={selectedAddress} isShown={isVisible} />;
      }}
    </TabPages>
  );
}

/** Finds a store that can hand the cart's products out: near the customer, or anywhere else. */
export class BuyAndPickUpPage extends AppPageComponent<PageProps<'BuyAndPickUpPage'>> {
  override render() {
    return (
      <Root>
        <StoreSearches pageKey={this.props.route.key} {...this.props.route.params} />
      </Root>
    );
  }
}
