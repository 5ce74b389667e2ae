import { Button } from '@zq-bc/design-system';
import { useRefInject, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountFrame } from '../components/AccountFrame';
import { Field } from '../components/Field';
import { useController, useResults } from '../components/useController';
import { useForm } from '../components/useForm';
import { brandName, cleanNumber, isGoodExpiry, isNumber, maskExpiry, maskNumber } from './cardNumbers';

/** From so many digits on a number tells its brand. */
const BRAND_DIGITS = 6;
const empty = { cardNumber: '', ownerName: '', expiry: '', code: '' };

/** Saves a new card. */
export function PaymentCardRegisterScreen() {
  const controller = useRefInject('PaymentCardRegisterController');
  const scanner = useRefInject('CardIOAccountController');
  const analytics = useRefInject('AnalyticsAccountController');
  const close = useRefInject('ScreenNavHook').useClosePage();
  const [fields, setFields] = useState(empty);
  const [type, setType] = useState('');
  const form = useForm();
  const [isSaving, submit] = useSubmission();
  const [notice, setNotice] = useController(controller);
  useResults<string>(observer => controller.subscribeCardType(observer), { onSuccess: setType });

  const problems = {
    cardNumber: !isNumber(fields.cardNumber) && 'Número inválido',
    ownerName: !fields.ownerName.trim() && 'Digite o nome como está no cartão',
    expiry: !isGoodExpiry(fields.expiry) && 'Validade inválida',
    code: !/^\d{3,4}$/.test(fields.code) && 'Código inválido',
  };
  const field = (key: keyof typeof empty, mask = (text: string) => text) => ({
    value: fields[key],
    onChangeText: (text: string) => setFields({ ...fields, [key]: mask(text) }),
    problem: form.isChecked && problems[key],
  });
  const changeNumber = (text: string) => {
    const cardNumber = maskNumber(text);
    setFields({ ...fields, cardNumber });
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
      setFields({ ...fields, cardNumber, ownerName: ownerName || fields.ownerName, expiry });
      lookBrandUp(cardNumber);
    } catch {
      setNotice({ message: 'Não conseguimos ler o cartão. Digite os dados.' });
    }
  };
  const save = () => {
    form.check();
    if (Object.values(problems).some(Boolean)) return;
    setNotice(undefined);
    const [expirationMonth = '', year = ''] = fields.expiry.split('/');
    void submit(async () => {
      void analytics.getEvent('Card', 'PaymentCardRegister')();
      const card = {
        cardNumber: cleanNumber(fields.cardNumber),
        ownerName: fields.ownerName.trim(),
        expirationMonth,
        expirationYear: `20${year}`,
        code: fields.code,
        type,
      };
      await controller.registerPaymentCard(card, close);
    });
  };
  return (
    <AccountFrame form={form} onSubmit={save} notice={notice}>
      <Button fullWidth styleType="secondary" label="Ler com a câmera" disabled={isSaving} onPress={scan} />
      <Field
        label="Número do cartão"
        inputMode="numeric"
        autoComplete="cc-number"
        helperText={type && brandName(type)}
        {...field('cardNumber')}
        onChangeText={changeNumber}
      />
      <Field
        label="Nome impresso no cartão"
        autoCapitalize="characters"
        autoComplete="cc-name"
        {...field('ownerName')}
      />
      <View style={styles.row}>
        <View style={styles.cell}>
          <Field
            label="Validade"
            placeholder="MM/AA"
            inputMode="numeric"
            autoComplete="cc-exp"
            {...field('expiry', maskExpiry)}
          />
        </View>
        <View style={styles.cell}>
          <Field
            secureTextEntry
            label="CVV"
            inputMode="numeric"
            maxLength={4}
            autoComplete="cc-csc"
            {...field('code', cleanNumber)}
          />
        </View>
      </View>
      <Button fullWidth label="Salvar cartão" loading={isSaving} onPress={save} />
    </AccountFrame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  cell: { flex: 1 },
});
