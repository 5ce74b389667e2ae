import { BRAND_TOKENS } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { styledText } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

/** Says in a sentence what was chosen. */
export const CardInformativeDoses = ({ children }: { children: ReactNode }) => (
  <Ground>
    <Sentence>{children}</Sentence>
  </Ground>
);

const Ground = styled(View)({
  flexDirection: 'row',
  paddingVertical: 18,
  paddingHorizontal: 16,
  borderRadius: 8,
  backgroundColor: BRAND_TOKENS.colorFeedbackInformative100,
});
const Sentence = styledText('small', 'regular', ({ redesignTheme }) => ({
  flex: 1,
  color: redesignTheme.color.content.shade700,
}));
