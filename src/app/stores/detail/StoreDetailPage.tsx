import { View } from 'react-native';
import { Root, Scroll, VBox, VSeparator } from '~/app/components/layout';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { hasMobile, hasPhoneNumber } from '../buttons/storeButtons';
import { StoreSchedules } from '../info/StoreSchedules';
import type { Position, Store } from '../Store';
import { storeEvents } from '../storeEvents';
import { ListAdressAndParking } from './ListAdressAndParking';
import { StoreButtonCombo } from './StoreButtonCombo';
import { StoreContact } from './StoreContact';
import { StoreDetailHeader } from './StoreDetailHeader';

interface StoreDetailProps {
  store: Store;
  userLocation?: Position;
}

/** How many ways to the store there are; a few have room for long buttons. */
function contactCount(store: Store): number {
  const facts = [store.address, hasPhoneNumber(store), hasMobile(store), store.priceRange !== 0];
  return facts.filter(Boolean).length;
}

function StoreDetail({ store, userLocation }: StoreDetailProps) {
  const { parking } = Localized.strings.storesList.detail.additionalInfo;
  const count = contactCount(store);
  const checkForAllowRow = count <= 2;
  return (
    <VBox>
      <StoreDetailHeader {...store} userLocation={userLocation} />
      <ListAdressAndParking address={store.address} parking={store.hasParking ? parking : false} />
      <StoreSchedules fullTime={store.fullTime} schedule={store.schedule} store={store} />
      <View style={{ paddingVertical: 16 }}>
        <StoreButtonCombo
          allowRow={checkForAllowRow}
          allowExtended={checkForAllowRow}
          textPosition={checkForAllowRow ? 'centered' : 'below'}
          singleBtn={count === 1}
          store={store}
          location={userLocation}
          phoneEnabled={hasPhoneNumber(store)}
          customs={{ height: 72, iconSize: 30 }}
        />
      </View>
      <StoreContact phones={store.phones} mobilePhones={store.mobilePhone} />
      <VSeparator height={80} />
    </VBox>
  );
}

/** One store. A link can't name it, so it closes at once. */
export class StoreDetailPage extends AppPageComponent<PageProps<'StoreDetailPage'>> {
  private visits?: Subscription;

  override componentDidMount() {
    if (!this.props.route.params?.store) Navigation.pop();
    this.visits = Navigation.events().bindComponent(this);
  }

  override componentWillUnmount() {
    this.visits?.remove();
  }

  override componentDidAppear() {
    storeEvents.detailOpened();
  }

  override render() {
    const { params } = this.props.route;
    return (
      <Root>
        <Scroll>{params?.store && <StoreDetail {...params} />}</Scroll>
      </Root>
    );
  }
}
