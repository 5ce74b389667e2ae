import { Announced } from '@zq-bc/design-system';
import { useEffect, useRef, useState } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { apiClient } from '../../../core/clients';
import { ufList } from '../../../core/content';
import { statusOf } from '../../../core/failures';
import { Button } from '../../../kit/Button';
import { Header } from '../../../kit/Header';
import { Select } from '../../../kit/Select';
import { Statusbar } from '../../../kit/Statusbar';
import { Text } from '../../../kit/Text';
import { TextField } from '../../../kit/TextField';
import { styled } from '../../../kit/theme';
import { type AddressField, type BillingAddress, fieldOf, shown, type TypedAddress } from './fields';

interface PaymentAddressProps {
  closeModal: () => void;
  setAddressCard: (address: BillingAddress) => void;
  addressCard?: TypedAddress;
  /** Told what the form holds: its window goes while another page lies over it. */
  onType?: (address: TypedAddress) => void;
}

interface FoundAddress {
  Street?: string;
  District?: string;
  City?: string;
  State?: string;
}

const limits: Partial<Record<AddressField, number>> = {
  address: 255,
  numberAddress: 64,
  complement: 64,
  district: 64,
  city: 64,
};
const required = ['zipCode', 'address', 'numberAddress', 'district', 'city', 'state'] as const;

/** The form for the address that the card's bills go to. */
export function PaymentAddress({ closeModal, setAddressCard, addressCard, onType }: PaymentAddressProps) {
  const [fields, setFields] = useState<TypedAddress>(addressCard ?? {});
  const [isSearching, setIsSearching] = useState(false);
  /** Nobody could look the postal code up, which is no fault of the member's. */
  const [hasSearchFailed, setHasSearchFailed] = useState(false);
  /** What is found for another postal code than this one comes too late. */
  const typedZipCode = useRef(addressCard?.zipCode?.value);
  useEffect(() => onType?.(fields), [fields, onType]);

  const change = (name: AddressField, value: string, message: string | null = null) => {
    const isTooLong = value.length > (limits[name] ?? Number.POSITIVE_INFINITY);
    const problem = isTooLong ? 'Ops! Por favor diminua o texto para continuar' : message;
    setFields(before => ({ ...before, [name]: fieldOf(value, problem) }));
  };

  async function search(): Promise<void> {
    const zipCode = fields.zipCode?.value ?? '';
    if (zipCode.length < 9) return change('zipCode', zipCode, 'Digite os 8 números do CEP');
    setIsSearching(true);
    setHasSearchFailed(false);
    const isStillMeant = () => typedZipCode.current === zipCode;
    try {
      const { data } = await apiClient.get<FoundAddress>(`postalCode/${zipCode.replace('-', '')}`);
      if (!isStillMeant()) return;
      const { Street, District, City, State } = data;
      const found = { address: Street, district: District, city: City, state: State };
      for (const [name, value] of Object.entries(found)) if (value) change(name as AddressField, value);
    } catch (failure) {
      if (!isStillMeant()) return;
      if (statusOf(failure) === 404) change('zipCode', zipCode, 'CEP não encontrado');
      else setHasSearchFailed(true);
    } finally {
      setIsSearching(false);
    }
  }

  /** Stops at the first field that isn't right. */
  function formValidate(): void {
    for (const name of required) {
      const { value = '', status } = fields[name] ?? {};
      if (status === 'error') return;
      if (!value) {
        change(name, '', name === 'state' ? 'Selecione um Estado' : 'Preencimento obrigatório');
        return;
      }
    }
    setAddressCard({ ...(fields as Omit<BillingAddress, 'country'>), country: 'BR' });
    closeModal();
  }

  const field = (name: AddressField, label: string) => (
    <TextField label={label} {...shown(fields[name])} onChangeText={value => change(name, value)} />
  );

  return (
    <Frame>
      <Statusbar />
      <Header titleCenter="Endereço de cobrança" iconRight={{ iconSource: 'times', onPress: closeModal }} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        // The window reaches down to the phone's own buttons.
        contentContainerStyle={{ paddingBottom: initialWindowMetrics?.insets.bottom }}
      >
        <View style={{ gap: 24, padding: 16 }}>
          <TextField
            label="CEP"
            type="zip-code"
            inputMode="numeric"
            {...shown(fields.zipCode)}
            onChangeText={value => {
              typedZipCode.current = value;
              change('zipCode', value);
            }}
          />
          <Button
            text="Buscar CEP"
            buttonBackgroundColor="primaryLight"
            loading={isSearching}
            onPress={() => void search()}
          />
          {hasSearchFailed && (
            <Announced>
              <Text colorName="grey5">Não foi possível buscar. Preencha o endereço.</Text>
            </Announced>
          )}
          {field('address', 'Rua')}
          <Pair>
            <View style={{ flex: 1 }}>{field('numberAddress', 'Número')}</View>
            <View style={{ flex: 1 }}>{field('complement', 'Complemento')}</View>
          </Pair>
          {field('district', 'Bairro')}
          {field('city', 'Cidade')}
          <Select
            label="Estado"
            list={ufList}
            {...shown(fields.state)}
            defaultValue={fields.state?.value}
            onSelect={value => change('state', value)}
          />
          <Button
            text="Confirmar endereço"
            style={{ marginTop: 8, marginBottom: 16 }}
            onPress={formValidate}
          />
        </View>
      </ScrollView>
    </Frame>
  );
}

const Frame = styled(View)(theme => ({
  flex: 1,
  // On iPhones `Statusbar` makes the room.
  paddingTop: Platform.OS === 'android' ? initialWindowMetrics?.insets.top : undefined,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
const Pair = styled(View)({ flexDirection: 'row', gap: 16 });
