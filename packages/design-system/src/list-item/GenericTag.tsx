import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';

interface GenericTagProps {
  label: string;
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
}

export const GenericTag = ({ label, style }: GenericTagProps) => (
  <Box style={style}>
    <Label>{label}</Label>
  </Box>
);

const Box = styled(Animated.View)(theme => ({
  paddingHorizontal: theme.spacingInlineMicro,
  paddingVertical: theme.spacingStackNano,
  borderRadius: theme.spacingInlineNano,
  backgroundColor: theme.colorBackground200,
}));

const Label = styled(BasicText)(theme => ({
  fontSize: theme.fontSizeNano,
  fontWeight: theme.fontWeightMedium,
  color: theme.colorContent700,
}));
