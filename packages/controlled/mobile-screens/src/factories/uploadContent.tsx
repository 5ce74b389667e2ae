import { Button } from '@zq-bc/design-system';
import { BrandText } from '@zq-bc/ports';
import type { Prescription } from '@zq-bc-controlled/business-impl/contracts';
import type { ReactElement } from 'react';
import type { TextStyle } from 'react-native';
import type { UploadContentFactory } from '../../contracts';
import { PrescriptionComponent } from '../components/PrescriptionComponent';

const AddButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button fullWidth styleType="secondary" label={label} onPress={onPress} />
);

/** One prescription, and no way to a second. */
export class SimpleUploadContentFactory implements UploadContentFactory {
  create(
    prescriptions: readonly Prescription[],
    onRemove: (id: string) => void,
    onAdd: () => void,
  ): ReactElement {
    return (
      <>
        {prescriptions.length === 0 && <AddButton label="Adicionar receita" onPress={onAdd} />}
        {prescriptions.map(({ id, patientName, filename }, index) => (
          <PrescriptionComponent
            key={id}
            recipeIndex={index + 1}
            patientName={patientName}
            filename={filename}
            onRemovePress={() => onRemove(id)}
          />
        ))}
      </>
    );
  }
}

/** As many prescriptions as the customer has. */
export class DefaultUploadContentFactory extends SimpleUploadContentFactory {
  override create(
    prescriptions: readonly Prescription[],
    onRemove: (id: string) => void,
    onAdd: () => void,
    textStyle?: TextStyle,
  ): ReactElement {
    return (
      <>
        {super.create(prescriptions, onRemove, onAdd)}
        {prescriptions.length > 0 && (
          <>
            <BrandText style={textStyle}>
              Caso você possua autorizações ou outros receituários, adicione outra receita no seu pedido
            </BrandText>
            <AddButton label="Adicionar outra receita" onPress={onAdd} />
          </>
        )}
      </>
    );
  }
}
