import { Pressable, View } from 'react-native';
import { BasicText, getFontWeightOrFontStyle } from '../theme/BasicText';
import { cardShadow } from '../theme/cardShadow';
import type { Theme } from '../theme/getTheme';
import { styled } from '../theme/styled';

export type CardLayout = 'HORIZONTAL' | 'VERTICAL_BP1' | 'VERTICAL_BP2';

const getFrameValues = (theme: Theme) => ({
  HORIZONTAL: { minHeight: 296, minWidth: 272, padding: theme.spacingInlineTiny },
  VERTICAL_BP1: { minHeight: 420, minWidth: 140, padding: theme.spacingInlineMicro },
  VERTICAL_BP2: { minHeight: 420, minWidth: 160, padding: theme.spacingInlineTiny },
});

/** The frame. It shows no press feedback; larger letters may make it grow. */
export const Card = styled(Pressable)<{ internalVariant: CardLayout }>((theme, { internalVariant }) => ({
  ...getFrameValues(theme)[internalVariant],
  width: '100%',
  flexDirection: internalVariant === 'HORIZONTAL' ? 'row' : 'column',
  backgroundColor: '#ffffff',
  borderRadius: theme.borderRadiusRounded,
  ...cardShadow(theme, 'rgba(147, 152, 171, 0.24)'),
}));

export function getActionsValues(theme: Theme, grow: boolean) {
  const vertical = {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 'auto',
    marginLeft: 0,
    marginTop: theme.spacingInlineMicro,
  } as const;
  return {
    HORIZONTAL: {
      flexGrow: 1,
      flexShrink: grow ? 0 : 1,
      flexBasis: grow ? 'auto' : 0,
      marginLeft: theme.spacingInlineMicro,
      marginTop: 0,
    },
    VERTICAL_BP1: vertical,
    VERTICAL_BP2: vertical,
  } as const;
}

export function getImageAndFavoriteContainerValues(compact: boolean, theme: Theme) {
  const vertical = {
    marginBottom: theme.spacingInlineMicro,
    marginLeft: 0,
    width: 'auto',
    height: compact ? 84 : 116,
  } as const;
  return {
    HORIZONTAL: { marginBottom: 0, marginLeft: theme.spacingInlineMicro, width: 96, height: 96 },
    VERTICAL_BP1: vertical,
    VERTICAL_BP2: vertical,
  } as const;
}

interface AreaProps {
  internalVariant: CardLayout;
}

export const ActionsContainer = styled(View)<AreaProps & { grow: boolean }>(
  (theme, { internalVariant, grow }) => ({
    ...getActionsValues(theme, grow)[internalVariant],
    justifyContent: 'flex-end',
  }),
);

export const ImageAndFavoriteContainer = styled(View)<AreaProps & { compact: boolean }>(
  (theme, { internalVariant, compact }) =>
    getImageAndFavoriteContainerValues(compact, theme)[internalVariant],
);

export const Manufacturer = styled(BasicText)(theme => ({
  color: theme.colorContent700,
  fontSize: theme.fontSizeNano,
  textAlign: 'left',
  paddingTop: theme.spacingInlineMicro,
  ...getFontWeightOrFontStyle({ fontWeight: theme.globalFontWeightMedium }),
}));

export const CommonText = styled(BasicText)<{ show?: boolean }>((theme, { show = true }) => ({
  display: show ? undefined : 'none',
  color: theme.colorContent700,
  fontSize: theme.fontSizeNano,
  textAlign: 'left',
}));

export const RatingContainer = styled(View)(theme => ({ paddingTop: theme.spacingInlineNano }));

export const TagContainer = styled(View)(theme => ({ paddingTop: theme.spacingInlineNano }));
