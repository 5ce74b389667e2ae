import { SearchBar, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { Root, Scroll } from '~/app/components/layout';
import { Localized } from '~/app/core/texts';
import { Label } from '../components/Label';
import { Accordion } from './Accordion';
import { findQuestions } from './findQuestions';

const testID = 'subscription-faq-page';

/** What customers ask about subscriptions. */
export function SubscriptionFAQPage() {
  const { duvidasFrequentes, emptyResult, pageTitle, textFieldPlaceholder } =
    Localized.strings.subscriptions.mySubscriptionNeedHelp;
  const [text, setText] = useState('');
  const found = findQuestions(duvidasFrequentes, text);
  return (
    <Root>
      <Scroll contentContainerStyle={{ gap: 16, padding: 16, paddingBottom: 38 }}>
        <Label
          role="heading"
          fontWeight={tokens.fontWeightBold}
          fontSize={tokens.fontSizeSmall}
          testID={`${testID}-page-title`}
        >
          {pageTitle}
        </Label>
        <SearchBar
          fullWidth
          label={textFieldPlaceholder}
          value={text}
          onChangeText={setText}
          testID={`${testID}-search-bar`}
        />
        {found.length > 0 ? (
          <View>
            <Accordion hasPreview list={found} testID={`${testID}-accordion`} />
          </View>
        ) : (
          <Label testID={`${testID}-empty-message`}>{emptyResult}</Label>
        )}
      </Scroll>
    </Root>
  );
}
