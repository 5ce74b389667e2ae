import { Animated, Platform, TextInput } from 'react-native';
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

/** The frame shows the focus; the browser's own line is only known to browsers. */
const noOutline = Platform.select({ web: { outlineStyle: 'none' as 'solid' } });

export const FieldInput = styled(TextInput)(theme => ({
  flex: 1,
  minWidth: 0,
  padding: 0,
  fontFamily: theme.fontFamilyGlobal,
  fontWeight: theme.fontWeightRegular,
  fontSize: theme.fontSizeTiny,
  color: theme.colorContent900,
  ...noOutline,
}));
