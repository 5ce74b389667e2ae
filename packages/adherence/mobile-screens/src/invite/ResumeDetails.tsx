import { BrandText } from '@zq-bc/ports';
import type { SelectedMedication } from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';

interface ResumeDetailsProps {
  treatments: readonly SelectedMedication[];
  caregiverName: string;
  phone: string;
}

/** All that goes out with an invitation. */
export function ResumeDetails({ treatments, caregiverName, phone }: ResumeDetailsProps) {
  const names = new Set(treatments.map(({ treatmentName }) => treatmentName));
  const lines = {
    Cuidador: caregiverName,
    Contato: phone,
    Tratamento: [...names].join(', '),
    Medicação: treatments.map(({ medication }) => medication).join(', '),
    Informação: `${caregiverName} receberá os lembretes de quando deve recomprar cada medicamento.`,
  };
  return (
    <>
      <BrandText isHeading size={20}>
        Está tudo certo?
      </BrandText>
      {Object.entries(lines).map(([title, text]) => (
        <View key={title} style={styles.line}>
          <BrandText isStrong>{title}</BrandText>
          <BrandText isQuiet>{text}</BrandText>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ line: { gap: 4 } });
