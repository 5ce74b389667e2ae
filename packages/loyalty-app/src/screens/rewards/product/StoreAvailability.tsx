/*
 * Searches for stores by postal code or by position and lists them a few at a time, with a window
 * for the details of one. The stores and the address line come from the locations provider, while
 * the outcome of the search is kept here and decides what is drawn. A search starts by itself on
 * opening when there is something to search by; after that the member starts it.
 */
import { formatDecimal } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../../kit/Button';
import { ErrorApi } from '../../../kit/ErrorApi';
import { ErrorPrize } from '../../../kit/ErrorPrize';
import { ListWithIcon } from '../../../kit/ListWithIcon';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { ModalView } from '../../../kit/ModalView';
import { Text } from '../../../kit/Text';
import { TextField } from '../../../kit/TextField';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useGeolocation } from '../../../providers/GeolocationProvider';
import { type StoreLocation, useLocations } from '../../../providers/LocationsProvider';
import { useParams } from '../../../providers/ParamsProvider';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';

interface StoresParams {
  /** Whose stores, and what they are to have; else those of the host */
  partnerCode?: string;
  sku?: string;
}

const SHOWN_AT_FIRST = 5;

/**
 * Missing parts drop out, so a store without a second line doesn't leave a double comma: "Rua A,
 * 10" in Santos, SP gives "Rua A, 10, Santos - SP".
 */
const addressOf = ({ address1, address2, city, stateAddress }: StoreLocation) =>
  [address1, address2, `${city} - ${stateAddress}`].filter(Boolean).join(', ');

const distanceOf = ({ distance }: StoreLocation) => `${formatDecimal(distance)} km`;

/** The partner's stores near the member, or near a postal code */
export function StoreAvailability({ route }: ScreenProps<StoresParams | undefined>) {
  const { partnerCode, sku } = route.params ?? {};
  const { userLatitude, userLongitude } = useParams();
  // The stored position stands in only where the geolocation is undefined.
  const { latitude = userLatitude, longitude = userLongitude, cep } = useGeolocation();
  const { locations, addressLine, loading, getLocations } = useLocations();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  // Eight digits get their hyphen, "01310100" becoming "01310-100", to match the nine characters
  // that the button asks for. Other text stays as it is. This is read on mount only, so a cep that
  // arrives later doesn't overwrite what was typed.
  const [zipCode, setZipCode] = useState(cep.replace(/^(\d{5})(\d{3})$/, '$1-$2'));
  // Undefined until the first search has ended, which is how the hint to enter a postal code is
  // told apart from an empty result.
  const [result, setResult] = useState<Awaited<ReturnType<typeof getLocations>>>();
  const [count, setCount] = useState(SHOWN_AT_FIRST);
  // Kept apart from isOpen and not cleared on closing, so the title and details don't vanish while
  // the window is still fading.
  const [opened, setOpened] = useState<StoreLocation>();
  const [isOpen, setIsOpen] = useState(false);

  /** By the postal code when it is complete, else by where the member is */
  const search = async () => {
    // An incomplete code is sent as empty, so the position counts instead. The button is disabled
    // in that case, but the keyboard's submit key isn't, and it comes this way too.
    const digits = zipCode.replace(/\D/g, '');
    // A new search starts again from the first five, however far the last list was opened.
    setCount(SHOWN_AT_FIRST);
    setResult(await getLocations(digits.length === 8 ? digits : '', latitude, longitude, partnerCode, sku));
  };
  const begin = useEffectEvent(() => {
    void trackScreenView('page-view', 'disponibilidade/lojas');
    // With neither a code nor a position no search is made, and the hint stays until the member
    // enters one.
    if (zipCode || latitude) void search();
  });
  useEffect(() => begin(), []);

  const submit = () => {
    void trackLogEvent('disponibilidade', 'clique:botao', 'buscar-lojas');
    void search();
  };

  const renderStores = () => {
    // Has to come first: during a new search, result still holds the outcome of the last one, and
    // an old error or list would show.
    if (loading) return <LoadingSticks />;
    if (result === 'error') return <ErrorApi hasButton buttonAction={() => void search()} />;
    if (result === 'not found') return <ErrorPrize label="Nenhuma loja encontrada perto deste local" />;
    if (!result)
      return (
        <Text align="center" colorName="grey5" style={{ padding: 24 }}>
          Informe seu CEP para ver as lojas mais próximas.
        </Text>
      );
    // The count may run past the end, which slice allows. With 12 stores the list shows 5, then
    // 10, then all 12, and the button goes once the count is 15.
    return (
      <>
        {Boolean(addressLine) && (
          <Text type="body2" colorName="grey5" style={{ paddingHorizontal: 16 }}>
            {`Perto de ${addressLine}`}
          </Text>
        )}
        {locations.slice(0, count).map(store => (
          <ListWithIcon
            key={store.locationId}
            isIconRight
            withSeparator
            title={store.name}
            subtitle={`${distanceOf(store)} · ${addressOf(store)}`}
            iconSourceRight={{ icon: 'chevron-right', size: 20 }}
            onPress={() => {
              // Sets the store together with the flag, so the window already has its details in
              // the render that opens it.
              setOpened(store);
              setIsOpen(true);
            }}
          />
        ))}
        {locations.length > count && (
          <Button
            text="Carregar mais"
            removePadding
            buttonBackgroundColor="primaryLight"
            style={{ width: '38%', alignSelf: 'center', marginVertical: 24 }}
            onPress={() => setCount(count + SHOWN_AT_FIRST)}
          />
        )}
      </>
    );
  };

  // The field's submit key and the button share one handler, so both are logged alike. In the
  // details window a line without text, such as a missing phone number, is skipped along with its
  // name.
  return (
    <Page title="Lojas perto de você">
      <View style={{ flexDirection: 'row', alignItems: 'flex-start', gap: 12, minHeight: 90, padding: 16 }}>
        <View style={{ flex: 1 }}>
          <TextField
            type="zip-code"
            label="Informe o CEP"
            inputMode="numeric"
            autoComplete="postal-code"
            value={zipCode}
            onChangeText={setZipCode}
            onSubmitEditing={submit}
          />
        </View>
        <Button
          text="Buscar"
          disabled={zipCode.length !== 9}
          loading={loading}
          style={{ width: 112 }}
          onPress={submit}
        />
      </View>
      {renderStores()}
      <ModalView closeHeader titleHeader={opened?.name} visible={isOpen} onClose={() => setIsOpen(false)}>
        {opened && (
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
            {[
              ['Endereço', addressOf(opened)],
              ['CEP', opened.postalCode],
              ['Telefone', opened.phoneNumber],
              ['Distância', distanceOf(opened)],
            ].map(
              ([name, text]) =>
                text && (
                  <View key={name}>
                    <Text type="cap1" bold colorName="grey5">
                      {name}
                    </Text>
                    <Text>{text}</Text>
                  </View>
                ),
            )}
          </View>
        )}
      </ModalView>
    </Page>
  );
}
