import { View } from 'react-native';
import { styled } from '~/app/core/theme';

export const ContentContainer = styled(View)({ flexDirection: 'row', justifyContent: 'center' });
