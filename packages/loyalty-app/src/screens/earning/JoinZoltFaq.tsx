import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HtmlContent } from '../../kit/HtmlContent';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';

interface Params {
  question: string;
  /** With markup, or ready to be shown */
  answer: ReactNode;
}

/** The answer to a frequent question */
export const JoinZoltFaq = ({ route: { params } }: ScreenProps<Params>) => (
  <Page title={params.question} titleLines={2}>
    <View style={{ paddingVertical: 16, paddingHorizontal: 16 }}>
      {typeof params.answer === 'string' ? <HtmlContent type="h4" html={params.answer} /> : params.answer}
    </View>
  </Page>
);
