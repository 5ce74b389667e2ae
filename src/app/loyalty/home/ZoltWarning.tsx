/*
 * Shows a line of advice beside an icon on a quiet background. The child is a plain string, which
 * `memo` compares by value, so a parent that renders again with the same text doesn't redraw the
 * strip.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styledText } from '~/app/components/typography';
import { hues, styled } from '~/app/core/theme';

/** A strip that says what to bear in mind. */
export const ZoltWarning = memo(function ZoltWarning({ children }: { children: string }) {
  return (
    <ContainerWarning>
      <AssetImage value="image.custom.zolt.info" height={28} fixedWidth />
      <TextWarning>{children}</TextWarning>
    </ContainerWarning>
  );
});

const ContainerWarning = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.small,
  marginHorizontal: spacing.large,
  padding: spacing.regular,
  borderRadius: spacing.small,
  backgroundColor: hues.quiet,
}));
/**
 * `flex: 1` gives the text the width left by the icon, so that it wraps inside the strip.
 */
const TextWarning = styledText('small', 'medium', { flex: 1, color: hues.softInk });
