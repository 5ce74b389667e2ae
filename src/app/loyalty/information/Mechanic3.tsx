import { Announced } from '@zq-bc/design-system';
import { useState } from 'react';
import { VSeparator } from '~/app/components/layout';
import { mutate } from '~/app/core/graphql';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { informationEvents } from './informationEvents';
import { ContainerButtonsUseful, Content, Greetings, SacDescription, SacTitle } from './informationStyled';
import { SacAction } from './SacAction';

/** The answer to one question, and whether it helped. */
export function Mechanic3({ route }: PageProps<'Mechanic3'>) {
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
          <Greetings>{Localized.strings.zolt.mechanic_02.thanks}</Greetings>
        </Announced>
      ) : (
        <>
          <Greetings>{Localized.strings.zolt.mechanic_02.wasUseful}</Greetings>
          <VSeparator />
          <ContainerButtonsUseful>
            <SacAction label={Localized.strings.general.yes} onPress={vote(true)} />
            <SacAction label={Localized.strings.general.no} onPress={vote(false)} />
          </ContainerButtonsUseful>
        </>
      )}
    </Content>
  );
}
