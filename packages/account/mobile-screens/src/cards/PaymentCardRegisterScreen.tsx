import { Button } from '@zq-bc/design-system';
import {
  captureException,
  Field,
  Frame,
  isSessionOver,
  Loaded,
  Message,
  messageFor,
  useForm,
  useLoaded,
  useRefInject,
  useResults,
  useSubmission,
} from '@zq-bc/ports';
import { codeLengthOf, isSameCard, toBillingAddress } from '@zq-bc-account/business-impl/contracts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  brandName,
  cleanNumber,
  codeMask,
  expiryMask,
  isGoodExpiry,
  isNumber,
  numberMask,
} from './cardNumbers';

/** From so many digits on a number tells its brand. */
const BRAND_DIGITS = 6;
const empty = { cardNumber: '', ownerName: '', expiry: '', code: '' };

function CardForm() {
  const controller = useRefInject('PaymentCardRegisterController');
  const cards = useRefInject('CreditCardRepository');
  const addresses = useRefInject('AddressRepository');
  const scanner = useRefInject('CardIOAccountController');
  const analytics = useRefInject('AnalyticsAccountController');
  const close = useRefInject('ScreenNavHook').useClosePage();
  const [type, setType] = useState('');
  const form = useForm(empty, ({ cardNumber, ownerName, expiry, code }) => ({
    cardNumber: !isNumber(cardNumber) && 'Número inválido',
    ownerName: !ownerName.trim() && 'Digite o nome como está no cartão',
    expiry: !isGoodExpiry(expiry) && 'Validade inválida',
    code: (type ? code.length !== codeLengthOf(type) : code.length < 3) && 'Código inválido',
  }));
  const [isSaving, submit] = useSubmission();
  const [notice, setNotice] = useResults(controller);
  useResults<string>(observer => controller.subscribeCardType(observer), { onSuccess: setType });

  const changeNumber = (cardNumber: string) => {
    form.change({ cardNumber });
    lookBrandUp(cardNumber);
  };
  const lookBrandUp = (cardNumber: string) => {
    const digits = cleanNumber(cardNumber);
    if (digits.length < BRAND_DIGITS) setType('');
    else if (!type || isNumber(digits)) void controller.creditCardType(digits);
  };
  const scan = async () => {
    void analytics.getEvent('Card', 'PaymentCardRegisterScan')();
    setNotice(undefined);
    try {
      if (!(await scanner.checkCameraPermission())) throw new Error('No camera');
      const { cardNumber, ownerName, expirationMonth, expirationYear } = await scanner.scanCard();
      const expiry =
        expirationMonth && expirationYear
          ? `${expirationMonth.padStart(2, '0')}/${expirationYear.slice(-2)}`
          : '';
      form.change({ cardNumber, ownerName: ownerName || form.values.ownerName, expiry });
      lookBrandUp(cardNumber);
    } catch (error) {
      captureException(error);
      setNotice({ message: 'Não conseguimos ler o cartão. Digite os dados.' });
    }
  };
  const save = () => {
    if (!form.check()) return;
    setNotice(undefined);
    const { cardNumber, ownerName, expiry, code } = form.values;
    const [expirationMonth = '', year = ''] = expiry.split('/');
    void submit(async () => {
      void analytics.getEvent('Card', 'PaymentCardRegister')();
      try {
        const typed = { cardNumber: cleanNumber(cardNumber), type };
        // The form may not know the brand yet when the customer is quick.
        typed.type ||= await cards.creditCardType(typed.cardNumber);
        if ((await cards.getCards()).some(saved => isSameCard(saved, typed))) {
          setNotice({ message: 'Você já salvou este cartão.' });
          return;
        }
        const card = {
          ...typed,
          ownerName: ownerName.trim(),
          expirationMonth,
          expirationYear: `20${year}`,
          code,
          billingAddress: toBillingAddress(await addresses.getDefaultAddress()),
        };
        await controller.registerPaymentCard(card, close);
      } catch (error) {
        if (isSessionOver(error)) return;
        setNotice({ message: messageFor(error, 'Não foi possível salvar o cartão. Tente novamente.') });
      }
    });
  };
  return (
    <Frame form={form} onSubmit={save} notice={notice}>
      <Button fullWidth styleType="secondary" label="Ler com a câmera" disabled={isSaving} onPress={scan} />
      <Field
        label="Número do cartão"
        inputMode="numeric"
        autoComplete="cc-number"
        helperText={type && brandName(type)}
        {...form.field('cardNumber', numberMask)}
        onChangeText={changeNumber}
      />
      <Field
        label="Nome impresso no cartão"
        autoCapitalize="characters"
        autoComplete="cc-name"
        {...form.field('ownerName')}
      />
      <View style={styles.row}>
        <View style={styles.cell}>
          <Field
            label="Validade"
            placeholder="MM/AA"
            inputMode="numeric"
            autoComplete="cc-exp"
            {...form.field('expiry', expiryMask)}
          />
        </View>
        <View style={styles.cell}>
          <Field
            secureTextEntry
            label="CVV"
            inputMode="numeric"
            autoComplete="cc-csc"
            {...form.field('code', codeMask)}
          />
        </View>
      </View>
      <Button fullWidth label="Salvar cartão" loading={isSaving} onPress={save} />
    </Frame>
  );
}

/** Saves a new card. It needs an address, so nobody types one before there is any. */
export function PaymentCardRegisterScreen() {
  const addresses = useRefInject('AddressRepository');
  const creation = useRefInject('ZipCodeNavigationImpl');
  const navigator = useRefInject('Navigator');
  const [hasAddress, setHasAddress] = useState(false);
  const load = useLoaded(async () => {
    const isThere = hasAddress || (await addresses.getAddresses()).length > 0;
    setHasAddress(isThere);
    return isThere;
  });
  if (hasAddress) return <CardForm />;
  return (
    <Frame>
      <Loaded load={load}>
        {() => (
          <Message symbol="zqicon-location" text="Adicione um endereço para adicionar um cartão">
            <Button label="Novo endereço" onPress={() => creation.navigate(() => navigator.goBack())} />
          </Message>
        )}
      </Loaded>
    </Frame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  cell: { flex: 1 },
});
