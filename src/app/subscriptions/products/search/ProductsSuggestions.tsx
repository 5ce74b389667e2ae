/*
 * Shows search suggestions as rows that can be pressed, with the typed words in bold. It keeps no
 * state: the parent passes the term, the suggestions and the visibility, and gets the pressed
 * suggestion back through onPress. Each suggestion is cut into pieces by markWords, and the pieces
 * are nested in one label so that they flow as a single line.
 */
import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Label } from '../../components/Label';
import { markWords } from './markWords';

/**
 * Further suggestions are cut off, in the order in which they came.
 */
const MOST = 4;

interface ProductsSuggestionsProps {
  /** What is typed. */
  term: string;
  productsSuggestions: readonly string[];
  onPress: (suggestion: string) => void;
  isVisible: boolean;
  /** As many letters have to be typed. */
  minLengthSearchTrigger?: number;
}

export function ProductsSuggestions({
  term,
  productsSuggestions,
  onPress,
  isVisible,
  minLengthSearchTrigger = 1,
}: ProductsSuggestionsProps) {
  // The length is that of the raw text, spaces included. With a minimum of 3, "vi" shows nothing
  // and "vit" shows the rows. An empty term shows nothing by default either.
  if (!isVisible || term.length < minLengthSearchTrigger) return null;
  const { accessibilityLabel } = Localized.strings.subscriptions.addProducts.productSuggestions;
  return (
    <View testID="products-suggestions-container">
      {productsSuggestions.slice(0, MOST).map((suggestion, index) => (
        <Line
          key={suggestion}
          accessibilityLabel={accessibilityLabel(suggestion)}
          onPress={() => onPress(suggestion)}
          testID={`products-suggestions-item-container-${index}`}
        >
          <Icon symbol="zqicon-search" size="large" color={tokens.colorSubscription500} />
          <Label numberOfLines={1} style={{ flex: 1 }} testID={`products-suggestions-text-${index}`}>
            {markWords(suggestion, term).map(({ text, isTyped }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text keep their order
              <Label key={place} fontWeight={isTyped ? tokens.fontWeightBold : tokens.fontWeightRegular}>
                {text}
              </Label>
            ))}
          </Label>
        </Line>
      ))}
    </View>
  );
}

const Line = styled(Touchable)({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 8,
  minHeight: 48,
  paddingHorizontal: 16,
});
