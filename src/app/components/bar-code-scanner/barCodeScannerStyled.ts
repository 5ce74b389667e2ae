import { View } from 'react-native';
import { hues, styled } from '~/app/core/theme';
import { TouchableOpacityIcon } from '../touchable';
import { styledText } from '../typography';

export const CameraViewStyled = styled(View)({ flex: 1, justifyContent: 'center', alignItems: 'center' });

/** The place of the frame in which the customer holds the code. */
export const FrameBand = styled(View)({
  width: '100%',
  height: '50%',
  alignItems: 'center',
  justifyContent: 'center',
});

export const ContainerHelper = styled(View)({
  width: 236,
  minHeight: 60,
  marginTop: 20,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 24,
  backgroundColor: hues.veil.half,
});

export const TextHelper = styledText('medium', 'regular', { color: 'white', textAlign: 'center' });

export const CornerButton = styled(TouchableOpacityIcon)({ position: 'absolute', top: 20 });
