import { useTask } from '@zq-bc/ports';
import { useState } from 'react';
import { showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { type PhotoAnswer, pickPhoto } from '~/platform/photoPicker';
import { AssetImage } from '../asset-image';
import { LinkButton } from '../link-button';
import { Spinner } from '../spinner';
import {
  ImagePickerContentStyled,
  ImagePickerPlaceholderStyled,
  ImagePickerWrapperStyled,
} from './imagePickerStyled';
import { ModalImageZoom } from './ModalImageZoom';

interface ImagePickerProps {
  caption?: string;
  /** Told of the photo, and null once it has been removed. */
  onValueChange?: (photo: PhotoAnswer | null) => void;
}

/** A form's field for one photo. */
export function ImagePicker({ caption, onValueChange }: ImagePickerProps) {
  const [value, setValue] = useState<PhotoAnswer | null>(null);
  const [loading, start] = useTask();
  const [isModalVisible, setModalVisible] = useState(false);

  const change = (photo: PhotoAnswer | null) => {
    setValue(photo);
    onValueChange?.(photo);
  };

  const takePhoto = async () => {
    const answer = await pickPhoto({
      ...Localized.strings.components.imagePicker.actionSheet,
      permissionDenied: Localized.strings.components.imagePicker.permissionDeniedAlert,
    });
    if (answer.error) {
      showError(Localized.strings.components.imagePicker.actionResponse.error);
    } else if (!answer.didCancel) {
      change(answer);
    }
  };
  const pick = () => void start(takePhoto);

  return (
    <>
      <ImagePickerWrapperStyled
        disabled={loading}
        accessibilityLabel={caption}
        onPress={value ? () => setModalVisible(true) : pick}
      >
        {value ? (
          <ImagePickerContentStyled source={value} />
        ) : (
          <ImagePickerPlaceholderStyled>
            {loading ? <Spinner size="large" /> : <AssetImage value="icon.atomic.camera" size="semiSmall" />}
          </ImagePickerPlaceholderStyled>
        )}
      </ImagePickerWrapperStyled>
      <LinkButton expanded text={caption} disabled={loading} onTap={value ? () => change(null) : pick} />
      {value && (
        <ModalImageZoom
          image={value}
          isVisible={isModalVisible}
          onRequestClose={() => setModalVisible(false)}
        />
      )}
    </>
  );
}
