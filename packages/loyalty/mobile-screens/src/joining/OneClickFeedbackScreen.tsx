/*
 * Chooses one of four views by the status code in the route: the terms with the request to join,
 * or the news that it was received, concluded or refused. Each view uses `useLeaveReport`, which
 * tells the controller when the customer goes away without being led on. Views that lead on must
 * call the function it returns before they navigate, or that step would be reported as leaving.
 */
import { Button, ListItem } from '@zq-bc/design-system';
import {
  Frame,
  Loaded,
  Message,
  openAddress,
  Rows,
  type ScreenProps,
  useRefInject,
  useSubmission,
} from '@zq-bc/ports';
import { ONECLICK_STATUS } from '@zq-bc-loyalty/business-impl/contracts';
import { useRef, useState } from 'react';
import { answerOf } from '../answerOf';
import { MarkedText } from '../MarkedText';

/** Reports how far the customer had come who goes back. What it gives says that the screen leads on instead. */
function useLeaveReport(code: number | null): () => void {
  const controller = useRefInject('OneClickController');
  // This is a hook although it comes from the container, so it has to be called on every render
  // and never under a condition.
  const { useLeaveQuestion } = useRefInject('ScreenNavHook');
  // A ref and not state: the leave callback has to see the change at once, without waiting for a
  // render.
  const isLeadingOn = useRef(false);
  // `leave` is called in both cases, so the question never holds the customer back; it only gives
  // the moment to report.
  useLeaveQuestion(true, leave => {
    if (!isLeadingOn.current) controller.pressButtonClose(code);
    leave();
  });
  return () => {
    isLeadingOn.current = true;
  };
}

/** What joining means, and the request to do so. */
function Terms() {
  // There is no status yet before the request, so leaving from the terms is reported with `null`.
  const leadOn = useLeaveReport(null);
  const controller = useRefInject('OneClickController');
  const registration = useRefInject('RegisterOneClickController');
  const [isAccepted, setAccepted] = useState(false);
  const [isSending, submit] = useSubmission();
  // The checkbox is drawn only with the loaded terms. Since `isAccepted` starts as false, nobody
  // can join while the terms are loading or have failed to load.
  const load = () =>
    answerOf<string>((onTermsSuccess, onTermsError) => {
      controller.subscribeTerms({ onTermsSuccess, onTermsError });
      return controller.terms();
    });
  const join = (
    <Button
      fullWidth
      label="Concluir cadastro"
      disabled={!isAccepted}
      loading={isSending}
      onPress={() => {
        // Comes before the request because its outcome may replace this screen, and that must not
        // count as giving up.
        leadOn();
        void submit(() => registration.registerUserOneClick());
      }}
    />
  );
  return (
    <Frame title="Participe do programa Zolt" footer={join}>
      <Loaded load={load} failure="Não conseguimos carregar os termos do programa.">
        {terms => (
          <>
            <MarkedText html={terms} />
            <Rows>
              <ListItem
                label="Li e aceito os termos do programa."
                checkboxProps={{ checked: isAccepted, onChange: setAccepted }}
                onPress={() => setAccepted(!isAccepted)}
              />
            </Rows>
          </>
        )}
      </Loaded>
    </Frame>
  );
}

function Received() {
  const controller = useRefInject('OneClickController');
  // The returned function is left unused: nothing leads on from here, so leaving is reported with
  // this status, also after the button.
  useLeaveReport(ONECLICK_STATUS.RECEIVED);
  const close = () => controller.goBackOneClick();
  return (
    <Frame footer={<Button fullWidth label="Entendi" onPress={close} />}>
      <Message
        symbol="zqicon-coin-outline"
        sign="zqicon-clock"
        title="Recebemos seus dados"
        text="Seu cadastro no programa Zolt fica pronto em até 2 dias úteis."
      />
    </Frame>
  );
}

function Concluded() {
  const navigator = useRefInject('Navigator');
  const leadOn = useLeaveReport(ONECLICK_STATUS.CONCLUDED);
  const open = () => {
    // Has to come before `endFlow`, which takes this screen away; in the reverse order the leave
    // callback could still find the flag unset and report a close.
    leadOn();
    navigator.endFlow(navigator.topKey(), ['loyalty/oneclick-feedback'], 'loyalty/home');
  };
  return (
    <Frame footer={<Button fullWidth label="Ver meus pontos" onPress={open} />}>
      <Message
        symbol="zqicon-coin-outline"
        sign="zqicon-checkmark"
        title="Cadastro concluído!"
        text="Suas compras já valem pontos Zolt."
      />
    </Frame>
  );
}

function Refused() {
  const embedded = useRefInject('EmbeddedNavigation');
  const navigator = useRefInject('Navigator');
  const phone = useRefInject('ContactLoyaltyController').getPhone();
  // The programme's own app can ask for what was missing.
  const leadOn = useLeaveReport(ONECLICK_STATUS.ERROR);
  // The same order as in `Concluded`: mark first, then hand over to the embedded app, with this
  // route named as the one to deal with.
  const retry = () => {
    leadOn();
    embedded.navigateToZoltEmbedded(navigator.topKey(), ['loyalty/oneclick-feedback']);
  };
  // Calling is offered beside the retry and doesn't mark the screen as leading on, as the customer
  // stays here when the dialler opens.
  const footer = (
    <>
      <Button fullWidth label="Tentar novamente" onPress={retry} />
      <Button
        fullWidth
        styleType="secondary"
        label="Ligar para a central"
        onPress={() => openAddress(`tel:${phone.replace(/\D/g, '')}`)}
      />
    </>
  );
  return (
    <Frame footer={footer}>
      <Message
        symbol="zqicon-coin-outline"
        sign="zqicon-warning"
        title="Não conseguimos concluir seu cadastro"
        text="Confira seus dados e tente de novo ou fale com a gente."
      />
    </Frame>
  );
}

/** Lets customers join the programme with one tap, and tells how far their request has come. */
export function OneClickFeedbackScreen({ route }: ScreenProps<'loyalty/oneclick-feedback'>) {
  // `null` and any code not compared below end in `Terms`, so a customer without a known outcome
  // can still ask to join.
  const code = route.params.oneclickStatusCode;
  if (code === ONECLICK_STATUS.RECEIVED) return <Received />;
  if (code === ONECLICK_STATUS.CONCLUDED) return <Concluded />;
  if (code === ONECLICK_STATUS.ERROR) return <Refused />;
  return <Terms />;
}
