import { View } from 'react-native';
import { styled } from './styled';

/** Room for something that is as wide as its content, whatever row or column it stands in. */
export const FitContentContainer = styled(View)<{ fullWidth?: boolean }>((_, { fullWidth }) => ({
  width: fullWidth ? '100%' : undefined,
  maxWidth: '100%',
  alignItems: fullWidth ? 'stretch' : 'flex-start',
}));
