import { Pressable, View } from 'react-native';
import { BasicText, getFontWeightOrFontStyle } from '../theme/BasicText';
import { cardShadow } from '../theme/cardShadow';
import { styled } from '../theme/styled';

export const Container = styled(Pressable)(theme => ({
  width: '100%',
  padding: theme.spacingInsetTiny,
  borderRadius: theme.borderRadiusRounded,
  backgroundColor: theme.colorBackgroundWhite,
  ...cardShadow(theme),
}));

export const PictureContainer = styled(View)(theme => ({
  height: 116,
  marginBottom: theme.spacingStackMicro,
}));

export const RatingContainer = styled(View)(theme => ({
  backgroundColor: 'transparent',
  paddingTop: theme.spacingInlineNano,
}));

export const Manufacturer = styled(BasicText)(theme => ({
  color: theme.colorContentDark,
  fontSize: theme.fontSizeNano,
  textAlign: 'left',
  paddingTop: theme.spacingInlineNano,
  ...getFontWeightOrFontStyle({ fontWeight: theme.globalFontWeightMedium }),
}));

export const CommonText = styled(BasicText)<{ show?: boolean }>((theme, { show = true }) => ({
  display: show ? undefined : 'none',
  color: theme.colorContentDark,
  paddingTop: theme.spacingInlineNano,
  fontSize: theme.fontSizeNano,
  textAlign: 'left',
  ...getFontWeightOrFontStyle({ fontWeight: theme.fontWeightRegular }),
}));

/** Over the card's top right corner, above all else. */
export const TagContainer = styled(View)(theme => ({
  position: 'absolute',
  right: 16,
  top: 16,
  zIndex: 999,
  minHeight: 24,
  maxWidth: '80%',
  flexDirection: 'row',
  justifyContent: 'center',
  alignItems: 'center',
  paddingRight: theme.spacingInlineMicro,
  paddingLeft: theme.spacingInlineNano,
  backgroundColor: theme.colorFeedbackPositivePure,
  borderRadius: 4,
}));

export const TagText = styled(BasicText)(theme => ({
  color: theme.colorContentWhite,
  textAlign: 'right',
  fontSize: theme.fontSizeNano,
  ...getFontWeightOrFontStyle({ fontWeight: theme.globalFontWeightBold }),
}));
