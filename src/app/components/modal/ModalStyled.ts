import { ScrollView, View } from 'react-native';
import { styled } from '~/app/core/theme';
import { SafeRoom } from '../foot-room';
import { TouchableOpacityIcon } from '../touchable';

/** Dims the screen behind a card in the middle. */
export const ModalOverlay = styled(View)(({ color, spacing }) => ({
  flex: 1,
  justifyContent: 'center',
  padding: spacing.gutter,
  backgroundColor: color.overlay,
}));

/** Dims the screen behind a card at the bottom. */
export const ModalBottomOverlay = styled(View)(({ color }) => ({
  flex: 1,
  justifyContent: 'flex-end',
  backgroundColor: color.overlay,
}));

export const ModalWrapperStyled = styled(SafeRoom)<{ isAtBottom?: boolean }>(
  ({ color, border }, { isAtBottom }) => ({
    flexShrink: 1,
    overflow: 'hidden',
    backgroundColor: color.white,
    borderTopLeftRadius: border.radiusLarge,
    borderTopRightRadius: border.radiusLarge,
    borderBottomLeftRadius: isAtBottom ? 0 : border.radiusLarge,
    borderBottomRightRadius: isAtBottom ? 0 : border.radiusLarge,
  }),
);

/** Lets a card that is higher than the screen scroll, as with large texts. */
export const ModalBody = styled(ScrollView)({ flexGrow: 0 });

export const ModalTouchableCloseStyled = styled(TouchableOpacityIcon)({ alignSelf: 'flex-end' });
