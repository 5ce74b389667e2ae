import { useState } from 'react';
import { SectionList, View } from 'react-native';
import { ShippingProvider } from '~/app/cart/shared';
import { ActionFooter } from '~/app/components/action-footer';
import { Button } from '~/app/components/button';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import type { Position } from '~/app/stores';
import { StoreCardShimmer } from '../card/BuyAndPickUpStoreCard';
import { confirmStore } from '../choice/confirmStore';
import { useOwnProducts } from '../choice/ownProducts';
import { pickUpEvents } from '../choice/pickUpEvents';
import { checkStore, selectPharmacy, selectStoreOnMap } from '../choice/selectStore';
import { type BuyAndPickUpNearestStores, NewBuyAndPickUpTabs, type PickUpStore } from '../PickUpStore';
import { BuyAndPickupChangeZipcode } from './BuyAndPickupChangeZipcode';
import { BuyAndPickupFilter, filterLook } from './BuyAndPickupFilter';
import {
  BuyAndPickupNotFoundStoresWarning,
  CALL_TO_ACTION_ICON_OPTIONS,
} from './BuyAndPickupNotFoundStoresWarning';
import { GenericErrorMessage } from './GenericErrorMessage';
import { SectionTitle } from './SectionTitle';
import { StoreRow } from './StoreRow';
import { getPharmacySections, getStoreSections, type StoreSection } from './storeSections';

const { LOCATION, ZIPCODE } = NewBuyAndPickUpTabs;

export interface StoreListPlace {
  buyAndPickupTab: NewBuyAndPickUpTabs;
  /** The page that shows the list */
  pageKey: string;
  /** Goes to the other tab. */
  onGotoPage: () => void;
}

interface BuyAndPickUpStoreOptionsListProps extends StoreListPlace {
  nearestStores?: BuyAndPickUpNearestStores;
  isFetchingData: boolean;
  hasFailed: boolean;
  onReload: () => void;
  location?: Position;
  /** The postal code or the district that was searched, and the way to another one */
  zipcode?: string;
  onClearZipcode?: () => void;
}

const nearestFirst = (one: PickUpStore, other: PickUpStore) =>
  (one.distanceKMFromSearch ?? 0) - (other.distanceKMFromSearch ?? 0);

function getNotFoundTitle(tab: NewBuyAndPickUpTabs, isPartial: boolean, onlyWithAllItems: boolean): string {
  const texts = Localized.strings.buyAndPickUp.notFoundStoreWarning;
  if (onlyWithAllItems) return texts.titleWithoutStock;
  const isByDistrict = isPartial && tab === ZIPCODE;
  return isByDistrict ? texts.titleNeighborhood : texts.title(isPartial);
}

/** The stores that can hand the order out, of which the customer chooses one. */
export function BuyAndPickUpStoreOptionsList(props: BuyAndPickUpStoreOptionsListProps) {
  const { buyAndPickupTab, pageKey, nearestStores, isFetchingData, hasFailed, location, zipcode } = props;
  const showPharmacyPartial = useContainer(ShippingProvider, state => state.showPharmacyPartial);
  const products = useOwnProducts();
  const [onlyWithAllItems, setOnlyWithAllItems] = useState(false);
  const [showsOthers, setShowsOthers] = useState(false);
  const [selected, setSelected] = useState(() => Container.get(CartProvider).state.store?.id);
  const { buyAndPickUp, components, placeholder } = Localized.strings;

  const stores = nearestStores && [
    ...nearestStores.storesWithCompleteStock,
    ...nearestStores.storesWithoutCompleteStock,
  ];
  const selectedStore = stores?.find(({ id }) => id === selected);

  const onSelectStoreHandler = (store: PickUpStore, origin?: 'MapPage') => {
    const choice = { store, buyAndPickupTab };
    if (showPharmacyPartial) selectPharmacy(choice, onlyWithAllItems);
    else if (origin) selectStoreOnMap(choice, pageKey);
    else if (checkStore(choice, 'BuyAndPickUpPage')) setSelected(store.id);
  };
  const confirm = () => {
    const choice = selectedStore && { store: selectedStore, buyAndPickupTab };
    if (choice && checkStore(choice, 'BuyAndPickUpPage')) void confirmStore({ ...choice, pageKey });
  };
  const handleOpenMap = () => {
    if (!stores) return;
    pickUpEvents.mapOpened(buyAndPickupTab);
    Navigation.navigate('BuyAndPickupMapPage', {
      stores: [...stores].sort(nearestFirst),
      userLocation: location,
      goToCheckout: true,
      fromNewBuyAndPickup: true,
      onSelectStoreHandler,
    });
  };

  const renderBody = () => {
    if (isFetchingData) return [1, 2, 3].map(key => <StoreCardShimmer key={key} />);
    if (hasFailed || !nearestStores) {
      const { title, button } = placeholder.error;
      return <GenericErrorMessage title={title} descriptionAction={button} onPress={props.onReload} />;
    }
    const sections = showPharmacyPartial
      ? getPharmacySections(nearestStores, products, onlyWithAllItems)
      : getStoreSections(nearestStores);
    if (!sections.length) {
      return (
        <BuyAndPickupNotFoundStoresWarning
          title={getNotFoundTitle(buyAndPickupTab, showPharmacyPartial, onlyWithAllItems)}
          subTitle={buyAndPickUp.notFoundStoreWarning.subtitle}
          callToActionIcon={CALL_TO_ACTION_ICON_OPTIONS[buyAndPickupTab === LOCATION ? ZIPCODE : LOCATION]}
          showPharmacyPartial={showPharmacyPartial}
          buyAndPickupTab={buyAndPickupTab}
          onPressClear={props.onClearZipcode}
          onPress={props.onGotoPage}
        />
      );
    }
    const shown = showsOthers
      ? sections.map(section => ({ ...section, data: [...section.data, ...section.otherStores] }))
      : sections;
    return (
      <SectionList<PickUpStore, StoreSection>
        sections={shown}
        keyExtractor={({ id }) => id}
        initialNumToRender={8}
        stickySectionHeadersEnabled={false}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 32 }}
        extraData={selected}
        renderSectionHeader={({ section }) => (
          <SectionTitle
            type={section.type}
            showSeparator={section !== shown[0]}
            showOpenMapButton={section === shown[0]}
            handleOpenMap={handleOpenMap}
          >
            {section.title}
          </SectionTitle>
        )}
        renderItem={({ item }) => (
          <StoreRow
            store={item}
            products={products}
            selected={item.id === selected}
            showPharmacyPartial={showPharmacyPartial}
            onPress={() => onSelectStoreHandler(item)}
          />
        )}
        renderSectionFooter={({ section }) =>
          !showsOthers && section.otherStores.length > 0 ? (
            <Button.BuyAndPickup
              outlined
              expanded
              text={buyAndPickUp.showMoreStores.label(section.otherStores.length)}
              onTap={() => setShowsOthers(true)}
            />
          ) : null
        }
      />
    );
  };

  return (
    <View style={{ flex: 1 }}>
      {zipcode !== undefined && props.onClearZipcode && (
        <BuyAndPickupChangeZipcode
          zipcode={zipcode}
          showPharmacyPartial={showPharmacyPartial}
          onTap={props.onClearZipcode}
        />
      )}
      {showPharmacyPartial && Boolean(stores?.length) && (
        <BuyAndPickupFilter
          allPharmacy={filterLook(!onlyWithAllItems)}
          allItems={filterLook(onlyWithAllItems)}
          onTapAllPharmacy={() => setOnlyWithAllItems(false)}
          onTapAllItems={() => setOnlyWithAllItems(true)}
        />
      )}
      <View style={{ flex: 1 }}>{renderBody()}</View>
      {!showPharmacyPartial && Boolean(stores?.length) && (
        <ActionFooter
          withPlus={false}
          text={components.delivery.store.chooseStore}
          disabled={!selectedStore}
          onTap={confirm}
        />
      )}
    </View>
  );
}
