import { View } from 'react-native';
import { styled } from './styled';

export const FitContentContainer = styled(View)<{ fullWidth?: boolean }>((_, { fullWidth }) => ({
  alignSelf: fullWidth ? 'stretch' : 'flex-start',
  maxWidth: '100%',
}));
