/*
 * Leads a member out of the membership in three screens: what is lost, the confirmation, and the
 * farewell. The plan info travels in the route params from the first step to the second, which
 * takes the end date from it and hands that on to the last. Only the second step sends the
 * cancellation. Its failures stay on that screen as a notice, and the farewell comes only after a
 * truthy answer.
 */
import { Button } from '@zq-bc/design-system';
import {
  BrandText,
  CustomerError,
  Frame,
  formatDay,
  messageFor,
  type ScreenProps,
  useNotice,
  useRefInject,
  useSubmission,
} from '@zq-bc/ports';
import { useEffect } from 'react';
import { Benefit } from '../components/Benefit';
import { tellReturn } from '../components/tellReturn';

/**
 * Types the props of step 2 as well, since both steps read the same optional primePlanInfo.
 */
type LeavingProps = ScreenProps<'prime/cancel-prime-step-1'>;

/**
 * Serves twice in step 2: as the error when the answer is falsy, and as the text given to
 * messageFor for other errors.
 */
const NOT_ENDED = 'Não conseguimos cancelar sua assinatura. Tente novamente.';

/** What a member gives up. */
export function CancelPrimeStep1Screen({ route }: LeavingProps) {
  const controller = useRefInject('CancelPrimeController');
  useEffect(() => controller.analyticsLogEventStep1ScreenView(), [controller]);
  const stay = () => {
    controller.analyticsLogEventKeepPrimeClick();
    controller.stayOnPrime();
  };
  const goOn = () => {
    controller.analyticsLogEventContinueAndCancelClick();
    // The params may be missing, in which case step 2 gets undefined and shows its text without a
    // date.
    controller.goToStep2(route.params?.primePlanInfo);
  };
  return (
    <Frame title={`Quer mesmo sair do ${controller.getProductName()}?`}>
      <BrandText>Sem a assinatura você deixa de ter:</BrandText>
      <Benefit icon="zqicon-truck-delivery-checkmark" title="Frete grátis a partir de R$ 50" />
      <Benefit icon="zqicon-ticket-discount" title="Cupons só para membros" />
      <Benefit icon="zqicon-stethoscope" title="Condições especiais nos serviços de saúde" />
      <Button fullWidth label="Continuar no clube" onPress={stay} />
      <Button fullWidth styleType="secondary" label="Cancelar mesmo assim" onPress={goOn} />
    </Frame>
  );
}

/** Ends the membership. */
export function CancelPrimeStep2Screen({ route }: LeavingProps) {
  const controller = useRefInject('CancelPrimeController');
  const [isSending, submit] = useSubmission();
  const [notice, setNotice] = useNotice();
  useEffect(() => controller.analyticsLogEventStep2ScreenView(), [controller]);

  // Each link of the chain may be missing; the last part turns a null date into undefined, so the
  // code below has one empty case.
  const endPlan = route.params?.primePlanInfo?.data?.dtEnd ?? undefined;
  const cancel = async () => {
    // Logged before the request, so the event counts attempts, failed ones included.
    controller.analyticsLogEventCancelClick();
    // A falsy answer does not throw by itself; throwing here sends it down the same path as a
    // failed request and skips the navigation.
    if (!(await controller.cancelPrimeSubscribe())) throw new CustomerError(NOT_ENDED);
    controller.goToSuccessScreen(route.key, endPlan);
  };
  const confirm = () => {
    setNotice(undefined);
    // Errors are caught within the submission, so the notice is set there and the button can be
    // pressed again for another try.
    void submit(() => cancel().catch(error => setNotice({ message: messageFor(error, NOT_ENDED) })));
  };
  return (
    <Frame title="Confirme o cancelamento" notice={notice}>
      <BrandText>
        {endPlan
          ? `Você aproveita os benefícios até ${formatDay(endPlan)}. Depois disso não haverá novas cobranças.`
          : 'Não haverá novas cobranças.'}
      </BrandText>
      <Button fullWidth label="Cancelar assinatura" loading={isSending} onPress={confirm} />
      <Button
        fullWidth
        styleType="secondary"
        label="Voltar"
        disabled={isSending}
        onPress={() => controller.stayOnPrime()}
      />
    </Frame>
  );
}

/**
 * Reads only the end date from its params. With a date it says how long the benefits last and then
 * adds the text of tellReturn; without one, tellReturn alone fills the paragraph.
 */
export function CancelPrimeSuccessScreen({ route }: ScreenProps<'prime/succes-cancel-prime'>) {
  const controller = useRefInject('CancelPrimeController');
  useEffect(() => controller.analyticsLogEventSuccessScreenView(), [controller]);
  const leave = () => {
    controller.analyticsLogEventGoToHomelClick();
    controller.goToHome();
  };
  const endPlan = route.params?.endPlan;
  return (
    <Frame title="Assinatura cancelada">
      <BrandText>
        {endPlan && `Seus benefícios valem até ${formatDay(endPlan)}. `}
        {tellReturn(endPlan)}
      </BrandText>
      <Button fullWidth label="Voltar ao clube" onPress={leave} />
    </Frame>
  );
}
