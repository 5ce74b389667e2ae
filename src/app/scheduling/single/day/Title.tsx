import { Text } from 'react-native';
import { styled } from '~/app/core/theme';

const TitleText = styled(Text)(({ fontFamily }) => ({
  marginTop: 32,
  marginBottom: 24,
  fontFamily: fontFamily.RedHatDisplay.bold,
  fontSize: 20,
  lineHeight: 28,
  color: '#363844',
}));

export const Title = ({ children }: { children: string }) => <TitleText role="heading">{children}</TitleText>;
