import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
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
  backgroundColor: '#e8f3fc',
});
const Sentence = styled(Text)(({ fontFamily, redesignTheme }) => ({
  flex: 1,
  fontFamily: fontFamily.primary.regular,
  fontSize: 14,
  lineHeight: 20,
  color: redesignTheme.color.content.shade700,
}));
