import { View } from 'react-native';
import { styled } from '../theme/styled';

export const BottomLine = styled(View)(theme => ({
  height: theme.borderWidthHairline,
  width: '100%',
  backgroundColor: theme.colorBackground300,
}));
