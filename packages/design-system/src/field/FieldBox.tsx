import { Animated, TextInput } from 'react-native';
import { styled } from '../theme/styled';

/** The frame around a text and what stands beside it. */
export const FieldBox = styled(Animated.View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacingInlineMicro,
  minHeight: 56,
  paddingHorizontal: theme.spacingInlineTiny,
  borderWidth: theme.borderWidthHairline,
  borderRadius: theme.borderRadiusRounded,
  backgroundColor: theme.colorBackgroundWhite,
}));

export const FieldInput = styled(TextInput)(theme => ({
  flex: 1,
  minWidth: 0,
  padding: 0,
  fontFamily: theme.fontFamilyGlobal,
  fontWeight: theme.fontWeightRegular,
  fontSize: theme.fontSizeTiny,
  color: theme.colorContent900,
  // The frame shows the focus.
  outlineWidth: 0,
}));
