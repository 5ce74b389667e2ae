import { Announced } from '@zq-bc/design-system';
import { useState } from 'react';
import { VSeparator } from '~/app/components/layout';
import { mutate } from '~/app/core/graphql';
import { type PageParams, type PageProps, useVisitEffect } from '~/app/core/page';
import { informationEvents } from './informationEvents';
import { ContainerButtonsUseful, Content, Greetings, SacDescription, SacTitle } from './informationStyled';
import { SacAction } from './SacAction';

/** The answer to one question, and whether it helped. */
export function Mechanic3({ route }: PageProps<PageParams<'Mechanic3'>>) {
  const { id, question = '', answer } = route.params ?? {};
  useVisitEffect(() => informationEvents.answerSeen(question), [question]);
  const [hasVoted, setVoted] = useState(false);

  const vote = (isUseful: boolean) => () => {
    informationEvents.voted(question, isUseful);
    if (id !== undefined) {
      const options = { isQuiet: true, whenLost: 'repeat' } as const;
      void mutate('create-zolt-faq-useful', { faqUseful: { faqId: id, isUseful } }, options);
    }
    setVoted(true);
  };
  return (
    <Content contentContainerStyle={{ paddingTop: 24, paddingHorizontal: 16, paddingBottom: 40 }}>
      <SacTitle role="heading">{question}</SacTitle>
      <SacDescription>{answer}</SacDescription>
      <VSeparator height={32} />
      {hasVoted ? (
        <Announced>
          <Greetings>Agradecemos por nos ajudar!</Greetings>
        </Announced>
      ) : (
        <>
          <Greetings>Essa informação foi útil?</Greetings>
          <VSeparator />
          <ContainerButtonsUseful>
            <SacAction label="Sim" onPress={vote(true)} />
            <SacAction label="Não" onPress={vote(false)} />
          </ContainerButtonsUseful>
        </>
      )}
    </Content>
  );
}
