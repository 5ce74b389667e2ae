/*
 * Offers three ways to choose the delivery address: a postal code, the current position, or the
 * address book. Each way ends in the same choose function, which takes the address for the app,
 * closes the sheet, and says whether the sheet was still there to do so. The parts load and fail
 * on their own, so a broken address book leaves the search usable. A short explanation stands
 * above them until the customer dismisses it.
 */
import { Announced, Button, CardInformative } from '@zq-bc/design-system';
import {
  BrandText,
  captureException,
  Loaded,
  type PlaceOrigin,
  type ScreenProps,
  useLoaded,
  useRefInject,
  useTask,
} from '@zq-bc/ports';
import type { DeliveryAddress } from '@zq-bc-delivery/business-impl/contracts';
import { useState } from 'react';
import { AddressOption } from '../components/AddressOption';
import { Sheet } from '../components/Sheet';
import { useChoice } from '../components/useChoice';
import { ZipCodeSearch } from '../components/ZipCodeSearch';

/**
 * The result is false when the sheet had gone and the address was not taken.
 */
type Choose = (address: DeliveryAddress, origin: PlaceOrigin) => boolean;

/** Says once what the address is for. */
function Explanation() {
  const tooltip = useRefInject('GlobalAddressTooltipController');
  // The button's retry reads the flag again whether or not saving it worked, so what shows follows
  // what the controller answers.
  const { data: isViewed, retry } = useLoaded(() => tooltip.isTooltipViewed());
  // The value is undefined until the answer is there, so the card appears only on a definite false
  // and does not flash for those who have seen it.
  if (isViewed !== false) return null;
  return (
    <>
      <CardInformative
        fullWidth
        color="informative"
        iconName="zqicon-location"
        numberOfLabelLines={4}
        label="Produtos, preços e prazos mudam conforme o endereço."
      />
      <Button
        size="small"
        styleType="ghost"
        label="Entendi"
        onPress={() => void tooltip.setTooltipViewed().then(retry, retry)}
      />
    </>
  );
}

function Search({ choose }: { choose: Choose }) {
  const analytics = useRefInject('DeliveryAnalyticsController');
  // ZipCodeSearch calls this setter without an address as soon as the text changes, which takes
  // the old option off the screen.
  const [found, setFound] = useState<DeliveryAddress>();
  const take = (address: DeliveryAddress) => {
    // Not waited for, so that slow analytics cannot hold up the choice.
    void analytics.eventSelectedBySearch(address.zipCode);
    choose(address, 'zipCode');
  };
  return (
    <>
      <ZipCodeSearch action="Buscar" onFound={setFound} />
      {found && <AddressOption address={found} onPress={() => take(found)} />}
    </>
  );
}

function CurrentPosition({ choose }: { choose: Choose }) {
  const addresses = useRefInject('RetrieveAddressController');
  const permission = useRefInject('LocationPermission');
  const analytics = useRefInject('DeliveryAnalyticsController');
  const [hasFailed, setFailed] = useState(false);
  const [isLocating, start] = useTask();

  // Clears the former failure first, so that its message does not stand beside a new attempt.
  const locate = async () => {
    setFailed(false);
    try {
      const address = await addresses.getAddressByLocation();
      // An address without a postal code is of no use for delivery; throwing sends it down the
      // same path as a position that could not be found.
      if (!address.zipCode) throw new Error('The place has no postal code');
      // Finding the position takes time, and the customer may close the sheet meanwhile. The event
      // is sent only when the address was really taken.
      if (choose(address, 'position')) void analytics.eventSelectedByCurrentLocation(address.zipCode);
    } catch (error) {
      captureException(error);
      setFailed(true);
      permission.enableLocation();
    }
  };
  return (
    <>
      <Button
        fullWidth
        styleType="secondary"
        label="Usar minha localização"
        loading={isLocating}
        onPress={() => void start(locate)}
      />
      {hasFailed && (
        <Announced>
          <BrandText isQuiet>
            Não conseguimos achar você. Ative a localização e tente de novo, ou digite o CEP.
          </BrandText>
        </Announced>
      )}
    </>
  );
}

function AddressBook({ choose }: { choose: Choose }) {
  const users = useRefInject('UserRepository');
  const addresses = useRefInject('RetrieveAddressController');
  const selection = useRefInject('DeliveryAddressController');
  const analytics = useRefInject('DeliveryAnalyticsController');
  const load = async () => {
    // Guests get an empty list without a question to the address book.
    const registered = (await users.isUserLoggedIn()) ? await addresses.getUserAddresses() : [];
    // The current choice is loaded along with the list, so that the option with the same id can be
    // marked from its first display.
    return { registered, chosen: await selection.getDeliveryAddress() };
  };
  const take = (address: DeliveryAddress) => {
    void analytics.eventSelectedByRegister(address.zipCode);
    choose(address, 'addressBook');
  };

  // The comparison gives false for an empty list, which renders nothing; the bare length would
  // give 0, which React Native would try to render outside a text.
  return (
    <Loaded load={load} failure="Não conseguimos carregar seus endereços.">
      {({ registered, chosen }) =>
        registered.length > 0 && (
          <>
            <BrandText isHeading>Seus endereços</BrandText>
            {registered.map(address => (
              <AddressOption
                key={address.id}
                address={address}
                isChosen={address.id === chosen?.id}
                onPress={() => take(address)}
              />
            ))}
          </>
        )
      }
    </Loaded>
  );
}

/** Has the customer choose where the whole app serves them. */
export function GlobalAddressSheet({ route }: ScreenProps) {
  // The route's own name tells the navigator which sheet to remove after a choice.
  const choose = useChoice(route.name);
  return (
    <Sheet title="Onde você quer receber?">
      <Explanation />
      <Search choose={choose} />
      <CurrentPosition choose={choose} />
      <AddressBook choose={choose} />
    </Sheet>
  );
}
