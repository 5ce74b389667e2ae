import { View } from 'react-native';
import { Body, Bold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ControlledProvider, type UploadedPrescription } from '../state/ControlledProvider';
import { FileRow, RemoveButton, Row } from './FileRow';

interface PrescriptionCardProps {
  prescription: UploadedPrescription;
  /** Its place in the list, counted from 1. */
  prescriptionArrayId: number;
}

/** One attached prescription: whose it is, and its file. */
export function PrescriptionCard({ prescription, prescriptionArrayId }: PrescriptionCardProps) {
  const { id, name, fileName } = prescription;
  const title = `${Localized.strings.controlled.upload.prescription}: ${prescriptionArrayId}:`;
  return (
    <Card>
      <Row>
        <Body style={{ flex: 1 }}>
          <Bold>{title}</Bold> {name}
        </Body>
        <RemoveButton
          label={`${title} ${name}`}
          onPress={() => Container.get(ControlledProvider).removeUploadedPrescription(id)}
        />
      </Row>
      <FileRow name={fileName} />
    </Card>
  );
}

const Card = styled(View)(({ border, color, spacing }) => ({
  paddingLeft: spacing.medium,
  paddingBottom: spacing.small,
  borderWidth: border.width,
  borderColor: color.grayLight,
  borderRadius: border.radiusMedium,
}));
