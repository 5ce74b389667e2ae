import { HtmlText } from '@zq-bc/design-system';
import { openAddress, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Button } from '~/app/components/button';
import { CheckboxField } from '~/app/components/checkbox-field';
import { DividerGray, Scroll, VSeparator } from '~/app/components/layout';
import { H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { useLiveText } from '../information/useLiveText';
import { ZoltProvider } from '../ZoltProvider';
import { joiningEvents } from './joiningEvents';

async function join(): Promise<void> {
  const zolt = Container.get(ZoltProvider);
  const { lastScreen = 'home' } = zolt.state;
  await zolt.registerOneClick().catch(captureException);
  joiningEvents.requested(lastScreen);
}

/** What joining means, and the request to do so. */
export function ZoltTerms() {
  const { color, fontFamily } = useTheme();
  const { text, isLate } = useLiveText('one-click-zolt', 'text');
  const [accepted, setAccepted] = useState(false);
  const [loading, submit] = useSubmission();
  const { title, description, checkbox, buttonText } = Localized.strings.zolt.one_click.terms;
  const ids = Localized.strings.automationTestId.zolt;
  const isComing = text === undefined && !isLate;
  return (
    <Page contentContainerStyle={{ flexGrow: 1, padding: 24 }}>
      <H1>{title}</H1>
      <VSeparator />
      <Terms nestedScrollEnabled>
        <HtmlText
          html={isComing ? '...' : (text ?? description)}
          style={{
            color: color.grayDark,
            fontFamily: fontFamily.primary.regular,
            fontSize: 14,
            lineHeight: 22,
          }}
          boldStyle={{ fontFamily: fontFamily.primary.bold }}
          onLinkPress={openAddress}
        />
      </Terms>
      <VSeparator />
      <DividerGray />
      <VSeparator />
      <CheckboxField
        checked={accepted}
        accessibilityLabel={checkbox}
        onValueChange={(_, isTicked) => setAccepted(isTicked)}
        {...addTestId(ids.checkboxTerms)}
      >
        {checkbox}
      </CheckboxField>
      <VSeparator />
      <Button.BuyAndPickup
        expanded
        text={buttonText}
        disabled={!accepted}
        loading={loading}
        onTap={() => void submit(join)}
        {...addTestId(ids.buttonFinishRegisterTermsZolt)}
      />
    </Page>
  );
}

const Page = styled(Scroll)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Terms = styled(ScrollView)({ flexGrow: 1, flexShrink: 0, flexBasis: 240 });
