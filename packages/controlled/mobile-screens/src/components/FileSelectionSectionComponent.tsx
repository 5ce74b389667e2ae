import { Button } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FileComponent } from './FileComponent';
import { FileSelectionModalComponent } from './FileSelectionModalComponent';
import { Heading, InfoText } from './texts';

const requirements = [
  '• Arquivos JPG ou PNG',
  '• Arquivos com no máximo 5mb',
  '• Todas as informações devem estar legíveis para serem aprovadas',
];

/** The prescription's photo, or the way to choose one. */
export function FileSelectionSectionComponent({ filename }: { filename: string }) {
  const controller = useRefInject('PrescriptionFileController');
  const [isModalShown, setModalShown] = useState(false);
  return (
    <View style={styles.section}>
      <Heading>Enviar arquivo da receita</Heading>
      {filename ? (
        <FileComponent filename={filename} onRemovePress={() => controller.deletePrescriptionFile()} />
      ) : (
        <Button
          fullWidth
          styleType="secondary"
          iconName="zqicon-attach"
          label="Escolher arquivo"
          onPress={() => setModalShown(true)}
        />
      )}
      <View>
        {requirements.map(text => (
          <BrandText key={text}>{text}</BrandText>
        ))}
      </View>
      <InfoText>Importante: o prazo de entrega é válido a partir do momento da aprovação da receita</InfoText>
      <FileSelectionModalComponent show={isModalShown} onClose={() => setModalShown(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 } });
