import { BrandText } from '@zq-bc/ports';
import { FileName, Frame, RemovableRow } from './FileComponent';

interface PrescriptionComponentProps {
  /** Counted from 1. */
  recipeIndex: number;
  patientName: string;
  filename: string;
  onRemovePress: () => void;
}

/** A prescription of the list. */
export function PrescriptionComponent(props: PrescriptionComponentProps) {
  const { recipeIndex, patientName, filename, onRemovePress } = props;
  const title = `Receita ${recipeIndex}: ${patientName}`;
  return (
    <Frame>
      <RemovableRow label={title} onRemovePress={onRemovePress}>
        <BrandText style={{ fontWeight: '700' }}>{title}</BrandText>
      </RemovableRow>
      <FileName filename={filename} />
    </Frame>
  );
}
