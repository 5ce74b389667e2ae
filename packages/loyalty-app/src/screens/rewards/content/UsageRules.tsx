/*
 * Shows a voucher's rules as formatted text and the way to exchange it as a list of steps, both
 * taken from the route. Each part, with its heading and separator, is left out when its text is
 * empty, while the help bar stands there in either case. One screen view is reported on mount.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { HtmlContent } from '../../../kit/HtmlContent';
import { Separator } from '../../../kit/Separator';
import { StepsText } from '../../../kit/StepsText';
import { Text } from '../../../kit/Text';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';
import { HelpBar } from '../HelpBar';

interface UsageParams {
  /** With markup */
  useRules?: string;
  /** One step a line */
  howToUse?: string;
}

/** How a voucher is used, and how it is exchanged in a store */
export function UsageRules({ route }: ScreenProps<UsageParams | undefined>) {
  // Works without any parameters too: both texts are then empty, and only the help bar is left
  // under the title.
  const { useRules = '', howToUse = '' } = route.params ?? {};
  const { analyticsZQEvent } = useAnalytics();

  // Reads the current `analyticsZQEvent` without making it a dependency, so a new function from
  // the provider doesn't report the view a second time.
  const report = useEffectEvent(
    () => void analyticsZQEvent('screenView', { screenName: '/zolt/regulamento' }),
  );
  useEffect(() => report(), []);

  // The steps are split at line breaks and empty lines dropped, so two lines with a blank one
  // between them give two steps, not three.
  return (
    <Page title="Regras de utilização">
      {Boolean(useRules) && (
        <>
          <Title>Regras de utilização</Title>
          <View style={{ padding: 16, paddingBottom: 0 }}>
            <HtmlContent html={useRules} />
          </View>
          <Separator big style={{ marginVertical: 24 }} />
        </>
      )}
      {Boolean(howToUse) && (
        <>
          <Title>Como trocar</Title>
          <StepsText data={howToUse.split('\n').filter(Boolean)} style={{ margin: 16 }} />
          <Separator big />
        </>
      )}
      <HelpBar style={{ marginTop: 24, marginBottom: 32 }} />
    </Page>
  );
}

/**
 * Can stand below its use, since `UsageRules` reads it only when rendering, after the module has
 * run.
 */
const Title = ({ children }: { children: string }) => (
  <Text type="h3" role="heading" aria-level={2} style={{ marginTop: 16, marginHorizontal: 16 }}>
    {children}
  </Text>
);
