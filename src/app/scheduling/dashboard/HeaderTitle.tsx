import { Text, useWindowDimensions } from 'react-native';
import { styled } from '~/app/core/theme';

const TitleText = styled(Text)(({ color, fontFamily }) => ({
  fontFamily: fontFamily.Inter.bold,
  color: color.grayXDark,
}));

interface HeaderTitleProps {
  children: string;
  /** Where the page has no sides of its own */
  isInset?: boolean;
}

/** The title of a section, which takes its share of the window's height. */
export function HeaderTitle({ children, isInset }: HeaderTitleProps) {
  const { height } = useWindowDimensions();
  const fontSize = Math.round(height * 0.028);
  const lineHeight = Math.round(fontSize * 1.3);
  const gaps = {
    paddingVertical: Math.max(8, (height * 0.08 - lineHeight) / 2),
    paddingHorizontal: isInset ? 16 : 0,
  };
  return (
    <TitleText role="heading" style={[{ fontSize, lineHeight }, gaps]}>
      {children}
    </TitleText>
  );
}
