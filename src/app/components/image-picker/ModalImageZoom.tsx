import { Window } from '@zq-bc/design-system';
import type { ImageSourcePropType } from 'react-native';
import { Localized } from '~/app/core/texts';
import { Button } from '../button';
import { ModalOverlay } from '../modal';
import { ModalImageZoomContentStyled } from './imagePickerStyled';

interface ModalImageZoomProps {
  image: ImageSourcePropType;
  isVisible: boolean;
  onRequestClose: () => void;
}

/** An image as large as the screen allows. */
export const ModalImageZoom = ({ image, isVisible, onRequestClose }: ModalImageZoomProps) => (
  <Window
    aria-label={Localized.strings.components.picture}
    transparent
    visible={isVisible}
    animationType="fade"
    onRequestClose={onRequestClose}
  >
    <ModalOverlay accessibilityViewIsModal>
      <ModalImageZoomContentStyled source={image} resizeMode="contain" />
      <Button.Secondary outlined expanded text={Localized.strings.general.close} onTap={onRequestClose} />
    </ModalOverlay>
  </Window>
);
