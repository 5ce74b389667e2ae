import { BRAND_TOKENS, Icon } from '@zq-bc/design-system';
import { BrandText } from '@zq-bc/ports';
import type { Informative } from '@zq-bc-subscription/business-impl/contracts';
import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';

const symbols: Record<string, string> = {
  BoxCheckmarkIcon: 'zqicon-box-checkmark',
  CalendarBoxIcon: 'zqicon-calendar-box',
  CalendarIcon: 'zqicon-calendar-month',
  CreditCardCheckMarkIcon: 'zqicon-credit-card-checkmark',
  InfoIcon: 'zqicon-info-circle',
  StoreCheckMarkIcon: 'zqicon-store-checkmark',
};

/** A line with what stands out of it. */
function MarkedText({ text }: { text: string }) {
  const [, before, attributes = '', marked, after] =
    text.match(/^(.*?)<strong([^>]*)>(.*?)<\/strong>(.*)$/) ?? [];
  if (marked === undefined) return text;
  const read = (name: string) => attributes.match(`${name}="([^"]*)"`)?.[1];
  const fontWeight = (read('weight') ?? '500') as TextStyle['fontWeight'];
  return (
    <>
      {before}
      <Text style={{ color: read('color'), fontWeight }}>{marked}</Text>
      {after}
    </>
  );
}

interface BoxProps {
  symbol?: string;
  isWarning?: boolean;
  children: ReactNode;
}

export function Box({ symbol, isWarning = false, children }: BoxProps) {
  const backgroundColor = BRAND_TOKENS[isWarning ? 'colorFeedbackNegative100' : 'colorSubscription100'];
  return (
    <View style={[styles.box, { backgroundColor }]}>
      {symbol && (
        <Icon
          symbol={symbol}
          size="medium"
          colorName={isWarning ? 'colorFeedbackNegative500' : 'colorSubscription500'}
        />
      )}
      <View style={styles.lines}>{children}</View>
    </View>
  );
}

/** Shows what there is to tell about a subscription. */
export const InformativeBox = ({ content, accessibleContent, title, accessibleTitle, icon }: Informative) => (
  <Box symbol={icon && symbols[icon]}>
    {title && (
      <BrandText isHeading accessibilityLabel={accessibleTitle}>
        {title}
      </BrandText>
    )}
    {content.map((line, index) => (
      <BrandText key={line} isQuiet size={14} accessibilityLabel={accessibleContent[index]}>
        <MarkedText text={line} />
      </BrandText>
    ))}
  </Box>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 8 },
  lines: { flex: 1, gap: 4 },
});
