import { Announced, Button, masks, TextField } from '@zq-bc/design-system';
import { BrandText, digitsOf, type ScreenProps, useNotice, useRefInject } from '@zq-bc/ports';
import { Helper, type SubscriptionItem } from '@zq-bc-subscription/business-impl/contracts';
import { useEffect, useState } from 'react';
import { Box } from '../components/InformativeBox';
import { type Rhythm, RhythmFields } from '../components/rhythm';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { useChange } from '../components/useChange';
import { usePbmDiscount } from './usePbmDiscount';

/** The benefit card whose discount the subscription gets. */
function ActiveBenefit() {
  const controller = useRefInject('ISubscriptionCustomizeController');
  const [name, setName] = useState<string>();
  useEffect(() => void controller.getBenefitName().then(setName), [controller]);
  if (!name) return null;
  return (
    <Box symbol="zqicon-health-plan">
      <BrandText isStrong>{name}</BrandText>
      <BrandText isQuiet size={14}>
        Mantenha o benefício ativo para ter o desconto em todos os pedidos.
      </BrandText>
    </Box>
  );
}

/** Has the customer choose when a product comes again. */
export function CustomizeScreen({ route }: ScreenProps<'subscription/customize'>) {
  const { data, origin, callback } = route.params;
  const controller = useRefInject('ISubscriptionCustomizeController');
  const navigation = useRefInject('ISubscriptionNavigationController');
  const analytics = useRefInject('SubscriptionCustomizeAnalytics');
  const [notice, setNotice] = useNotice();
  const [isSaving, change] = useChange(setNotice);
  const [rhythm, setRhythm] = useState<Rhythm>({ period: data.period, frequency: data.frequency });
  const { isPbm, isCpfDue, cpf, setCpf, refusal, approve, giveUp } = usePbmDiscount(data);
  useEffect(() => {
    controller.onPageInit();
    analytics.send(controller.getScreenViewOpenScreen(data), data);
  }, [controller, analytics, data]);

  const { sku, quantity, pbmExternalSignUpUrl } = data;
  /** The cart has it already, and only its deliveries change. */
  const isChange = data.period !== undefined;
  const { period, frequency } = rhythm;
  const cpfPbm = isPbm ? digitsOf(cpf) : '';
  const save = (item: SubscriptionItem, isApproved = async () => true) =>
    change(
      async () => {
        if (!(await isApproved())) return undefined;
        await controller.addSubscriptionCart(item, callback);
        return 'SUCCESS';
      },
      () => {
        if (!isChange) analytics.send(controller.getScreenViewAddToCart(data), data);
        navigation.leaveFlow();
      },
      'Não foi possível salvar sua assinatura. Tente novamente',
    );
  // Who gives up the laboratory's discount has changed something, too.
  const hasGivenUp = data.isPbm && !isPbm && Boolean(period && frequency);
  const canConfirm = hasGivenUp || controller.validateSubmit({ sku, period, frequency, cpfPbm, isPbm });
  const confirm = () => {
    if (!period || !frequency) return;
    analytics.send(controller.getScreenViewConfirm(data, origin), data);
    const item = { sku, quantity, period, frequency, isPbm, cpfPbm };
    const activation = { sku, cpf: cpfPbm, quantity, origin, pbmExternalSignUpUrl };
    save(item, isPbm ? () => approve(activation, () => save(item)) : undefined);
  };
  return (
    <SubscriptionFrame
      title={data.analytics?.name ?? 'Quando você quer receber?'}
      notice={notice}
      footer={
        <>
          {refusal && (
            <Announced>
              <BrandText>{refusal}</BrandText>
            </Announced>
          )}
          <Button
            fullWidth
            label="Confirmar assinatura"
            loading={isSaving}
            disabled={!canConfirm}
            onPress={confirm}
          />
          {refusal && (
            <Button fullWidth styleType="secondary" label="Continuar sem desconto" onPress={giveUp} />
          )}
        </>
      }
    >
      <BrandText>{`${Helper.formatSingularPlural(quantity, 'unidade')} em cada entrega`}</BrandText>
      {data.isBenvira && <ActiveBenefit />}
      {isPbm && (
        <TextField
          fullWidth
          label="CPF cadastrado no programa"
          keyboardType="number-pad"
          mask={masks.cpf}
          value={cpf}
          helperText={isCpfDue ? 'Confirme o CPF para manter o desconto na assinatura.' : undefined}
          disabled={isSaving}
          error={Boolean(refusal)}
          onChangeText={setCpf}
        />
      )}
      <RhythmFields rhythm={rhythm} isDisabled={isSaving} onChange={setRhythm} />
    </SubscriptionFrame>
  );
}
