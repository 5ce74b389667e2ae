import { Window } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { isValidCPF } from '../../../core/formats';
import { Button } from '../../../kit/Button';
import { FieldMessage } from '../../../kit/FieldMessage';
import { IconButton } from '../../../kit/IconButton';
import { MessageBar } from '../../../kit/MessageBar';
import { Separator } from '../../../kit/Separator';
import { Text } from '../../../kit/Text';
import { TextField } from '../../../kit/TextField';
import { ValuePx, ZoltThemeDefault } from '../../../kit/theme';
import { usePayment } from '../../../providers/PaymentProvider';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';
import { Dialog } from './Dialog';
import {
  type BillingAddress,
  type FieldState,
  fieldOf,
  isValidateDate,
  shown,
  summaryOf,
  type TypedAddress,
} from './fields';
import { PaymentAddress } from './PaymentAddress';

/** What the exchange learns of the card */
export interface ChosenCard {
  token: string;
  lastDigits: string;
  holderTaxId: string;
  billingAddress: Record<string, string>;
}

type CardField = 'number' | 'expiry' | 'cvv' | 'name' | 'cpf';

/** What to say of a field that isn't filled in */
const missing: Record<CardField, string> = {
  number: 'Digite o número do cartão',
  expiry: 'Digite a validade',
  cvv: 'Digite o CVV',
  name: 'Digite o nome',
  cpf: 'Digite um CPF válido',
};

const shortest: Record<CardField, number> = { number: 16, expiry: 5, cvv: 3, name: 1, cpf: 14 };

function problemOf(name: CardField, value: string): string | null {
  if (name === 'expiry') return value.length > 4 && !isValidateDate(value) ? 'Data inválida' : null;
  if (name === 'cvv') return value.length > 4 ? 'Máximo 4 caracteres' : null;
  if (name === 'name') return value.length > 255 ? 'Diminua a quantidade de caracteres' : null;
  return null;
}

/** The card that pays what the points don't cover. Its data stay on this screen; the card gateway alone gets them. */
export function CreditCard({ navigation }: ScreenProps) {
  const { generateCardToken, isLoadingCardToken } = usePayment();
  const [fields, setFields] = useState<Partial<Record<CardField, FieldState>>>({});
  const [addressCard, setAddressCard] = useState<BillingAddress>();
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const [isAddressOpen, setIsAddressOpen] = useState(false);
  const [typedAddress, setTypedAddress] = useState<TypedAddress>();
  const [addressMessage, setAddressMessage] = useState('');
  const [wasRefused, setWasRefused] = useState(false);

  const mark = (name: CardField, field: FieldState) => setFields(before => ({ ...before, [name]: field }));
  const change = (name: CardField, value: string) => {
    const isIncomplete = name === 'expiry' && value.length <= 4;
    const before = fields[name];
    // A wrong date stays marked until it is whole again.
    mark(name, isIncomplete && before ? { ...before, value } : fieldOf(value, problemOf(name, value)));
  };
  const bind = (name: CardField) => ({
    ...shown(fields[name]),
    onChangeText: (value: string) => change(name, value),
  });

  const closeAddress = () => {
    setIsAddressOpen(false);
    setTypedAddress(undefined);
  };

  /** Marks the first field that isn't right. */
  function isComplete(): boolean {
    for (const name of Object.keys(missing) as CardField[]) {
      const { value = '', status } = fields[name] ?? {};
      const isWhole = value.length >= shortest[name] && (name !== 'cpf' || isValidCPF(value));
      if (status === 'error' && isWhole) return false;
      if (!isWhole) {
        mark(name, fieldOf(value, missing[name]));
        return false;
      }
    }
    setAddressMessage(addressCard ? '' : 'Adicione o endereço de cobrança');
    return addressCard !== undefined;
  }

  async function confirm(): Promise<void> {
    if (!isComplete() || !addressCard) return;
    const read = (name: CardField) => fields[name]?.value ?? '';
    const [month = '', year = ''] = read('expiry').split('/');
    setWasRefused(false);
    const token = await generateCardToken(
      read('number').replace(/\D/g, ''),
      read('name').trim(),
      month,
      year,
      read('cvv'),
    );
    setWasRefused(!token);
    if (!token || !navigation.isFocused()) return;
    const { country, ...parts } = addressCard;
    const address = Object.entries(parts).map(([name, field]) => [name, field?.value ?? '']);
    const card: ChosenCard = {
      token: token.id,
      lastDigits: token.card.last_four_digits,
      holderTaxId: read('cpf').replace(/\D/g, ''),
      billingAddress: { ...Object.fromEntries(address), country },
    };
    navigation.navigate('ExchangeMultiItems', { card });
  }

  return (
    <Page title="Cartão de crédito">
      {wasRefused && (
        <MessageBar
          status="alert"
          text="Não foi possível validar o cartão. Confira os dados e tente novamente."
        />
      )}
      <View style={{ gap: 32, padding: 16, paddingTop: 24 }}>
        <TextField
          label="Número do cartão"
          type="credit-card"
          options={{ obfuscated: false }}
          inputMode="numeric"
          autoComplete="cc-number"
          icon="credit-card"
          noIconBorder
          {...bind('number')}
        />
        <View style={{ flexDirection: 'row', gap: 32 }}>
          <View style={{ flex: 1 }}>
            <TextField
              label="Validade"
              type="datetime"
              options={{ format: 'MM/YY' }}
              inputMode="numeric"
              autoComplete="cc-exp"
              placeholder="MM/AA"
              {...bind('expiry')}
            />
          </View>
          <View style={{ flex: 1 }}>
            <TextField
              label="CVV"
              type="custom"
              options={{ mask: '9999' }}
              inputMode="numeric"
              autoComplete="cc-csc"
              icon="question-circle"
              noIconBorder
              iconPress={() => setIsHelpOpen(true)}
              iconAccessibilityLabel="Onde fica o CVV?"
              {...bind('cvv')}
            />
          </View>
        </View>
        <TextField label="Nome como no cartão" autoComplete="cc-name" {...bind('name')} />
        <TextField label="CPF do titular" type="cpf" inputMode="numeric" {...bind('cpf')} />
        <View>
          <Text type="h4" role="heading">
            Endereço de cobrança
          </Text>
          {addressCard ? (
            <>
              <View style={{ flexDirection: 'row', gap: 16, marginTop: 24, marginBottom: 16 }}>
                <Text type="body2" colorName="grey5" style={{ flex: 1 }}>
                  {summaryOf(addressCard)}
                </Text>
                <View style={{ width: ValuePx(32) }}>
                  <IconButton
                    iconSource="pencil-alt"
                    accessibilityLabel="Alterar endereço de cobrança"
                    buttonBackgroundColor="transparent"
                    iconStyle={{ color: ZoltThemeDefault.colorsZolt.greys.grey5 }}
                    onPress={() => setIsAddressOpen(true)}
                  />
                </View>
              </View>
              <Separator />
            </>
          ) : (
            <>
              <Button
                small
                text="Adicionar endereço"
                buttonBackgroundColor="primaryLight"
                style={{ width: '60%', marginTop: 16 }}
                onPress={() => setIsAddressOpen(true)}
              />
              <FieldMessage id="addressMessage" message={addressMessage} />
            </>
          )}
        </View>
        <Button
          text="Ir para confirmação"
          iconRight
          iconSource="chevron-right"
          iconRightStyle={{ position: 'absolute', right: 34 }}
          loading={isLoadingCardToken}
          onPress={() => void confirm()}
        />
      </View>
      <Dialog visible={isHelpOpen} handleContinue={() => setIsHelpOpen(false)} />
      <Window
        visible={isAddressOpen}
        animationType="slide"
        aria-label="Endereço de cobrança"
        onRequestClose={closeAddress}
      >
        <PaymentAddress
          addressCard={typedAddress ?? addressCard}
          onType={setTypedAddress}
          setAddressCard={setAddressCard}
          closeModal={closeAddress}
        />
      </Window>
    </Page>
  );
}
