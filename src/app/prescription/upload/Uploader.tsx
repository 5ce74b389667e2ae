import { Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Body, H2 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { ControlledInfoBox } from './ControlledInfoBox';
import { FileRow } from './FileRow';

interface UploaderProps {
  file?: { fileName: string };
  onPressAdd: () => void;
  onRemove: () => void;
}

/** The prescription's file, or the way to attach one, and what it has to be like. */
export function Uploader({ file, onPressAdd, onRemove }: UploaderProps) {
  const texts = Localized.strings.controlled.upload;
  return (
    <View style={{ gap: 12 }}>
      <H2>{texts.send_prescription_file}</H2>
      {file ? (
        <FileRow name={file.fileName} onRemove={onRemove} />
      ) : (
        <Button
          fullWidth
          styleType="secondary"
          iconName="zqicon-attach"
          label={texts.choose_file}
          onPress={onPressAdd}
        />
      )}
      <View>
        {[texts.about_file_1, texts.about_file_2, texts.about_file_3].map(note => (
          <Body key={note}>• {note}</Body>
        ))}
      </View>
      <ControlledInfoBox message={texts.info_prescription_checkout} />
    </View>
  );
}
