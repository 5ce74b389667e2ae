import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { Touchable } from '../touchable';

export const GalleryMenuStyled = styled(View)(({ border }) => ({
  flexDirection: 'row',
  justifyContent: 'center',
  marginBottom: -2 * border.width,
  zIndex: 1,
}));

export const GalleryMenuItemStyled = styled(View)({ flexDirection: 'row' });

export const GalleryItemSeparatorStyled = styled(View)({});

export const GalleryItemTouchableStyled = styled(Touchable)<{ isSelected: boolean }>(
  ({ border, color, spacing }, { isSelected }) => ({
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.small,
    marginHorizontal: 1,
    borderRadius: 5,
    borderWidth: border.width,
    borderColor: isSelected ? color.zivo.highlight : color.grayLight,
    backgroundColor: color.white,
  }),
);
