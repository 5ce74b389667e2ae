import { Image, View } from 'react-native';
import { styled } from '~/app/core/theme';
import { Touchable } from '../touchable';

export const ImagePickerWrapperStyled = styled(Touchable)(({ color, border }) => ({
  height: 160,
  overflow: 'hidden',
  borderWidth: 1,
  borderStyle: 'dashed',
  borderColor: color.gray,
  borderRadius: border.radiusMedium,
}));

export const ImagePickerPlaceholderStyled = styled(View)(({ color }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: color.grayXLight,
}));

export const ImagePickerContentStyled = styled(Image)({ width: '100%', height: '100%' });

export const ModalImageZoomContentStyled = styled(Image)(({ spacing }) => ({
  width: '100%',
  height: '70%',
  marginBottom: spacing.gutter,
}));
