/*
 * Holds the screens that inform members: questions with their answers, the regulation and the
 * contacts. Questions and regulation are fetched through callback subscriptions that `answerOf`
 * turns into a promise for `Loaded`. The answer to a question travels in the route, and the
 * contacts are read directly from their controller.
 */
import { ListItem } from '@zq-bc/design-system';
import { BrandText, Frame, Loaded, openAddress, Rows, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { FaqItem } from '@zq-bc-loyalty/business-impl/contracts';
import { answerOf } from '../answerOf';
import { MarkedText } from '../MarkedText';

/** The questions that members ask. */
export function FaqScreen() {
  const controller = useRefInject('FaqController');
  // Passed to `Loaded` uncalled, so that it can run the request itself. Subscribing comes first,
  // since the answer arrives through these callbacks.
  const load = () =>
    answerOf<FaqItem[]>((onFaqSuccess, onFaqError) => {
      controller.subscribeFaqReducer({ onFaqSuccess, onFaqError });
      return controller.getFaq();
    });
  return (
    <Frame>
      <Loaded
        load={load}
        symbol="zqicon-question-circle"
        failure="Não conseguimos carregar as perguntas."
        empty="Ainda não há perguntas por aqui."
      >
        {items => (
          <Rows>
            {items.map(item => (
              <ListItem
                key={item.id}
                withActionIcon
                label={item.question}
                onPress={() => controller.goDetails(item)}
              />
            ))}
          </Rows>
        )}
      </Loaded>
    </Frame>
  );
}

/**
 * Needs no request: the whole item was loaded with the list, and the route must bring both
 * question and answer.
 */
export const FaqDetailsScreen = ({ route }: ScreenProps<'loyalty/faq-details'>) => (
  <Frame title={route.params.question}>
    <BrandText>{route.params.answer}</BrandText>
  </Frame>
);

/**
 * The terms arrive as one string of markup, which is why `MarkedText` draws them and not
 * `BrandText`.
 */
export function RegulationScreen() {
  const controller = useRefInject('RegulationLoyaltyController');
  const load = () =>
    answerOf<string>((onRegulationSuccess, onRegulationError) => {
      controller.subscribeRegulationState({ onRegulationSuccess, onRegulationError });
      return controller.listTerms();
    });
  return (
    <Frame>
      <Loaded load={load} symbol="zqicon-document" failure="Não conseguimos carregar o regulamento.">
        {text => <MarkedText html={text} />}
      </Loaded>
    </Frame>
  );
}

/** How members reach customer service. */
export function ContactScreen() {
  const controller = useRefInject('ContactLoyaltyController');
  // Both are plain strings at once, without a promise, so this screen has no loading or failure
  // state.
  const [phone, email] = [controller.getPhone(), controller.getEmail()];
  // Returns a handler instead of opening at once; otherwise the address would open while the
  // screen renders. For the phone, all but digits is removed first: "(11) 4000" becomes
  // "tel:114000", while the label keeps its form.
  const open = (address: string) => () => openAddress(address);
  return (
    <Frame title="Nossos contatos">
      <BrandText>Atendimento por telefone de segunda a sábado, das 8h às 21h.</BrandText>
      <Rows>
        <ListItem
          withActionIcon
          iconName="zqicon-call"
          label={phone}
          onPress={open(`tel:${phone.replace(/\D/g, '')}`)}
        />
        <ListItem withActionIcon iconName="zqicon-mail" label={email} onPress={open(`mailto:${email}`)} />
      </Rows>
    </Frame>
  );
}
