import { BrandText } from '@zq-bc/ports';
import type { CareInfo } from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { MedicamentItem } from './MedicamentItem';

interface SharedCaresProps {
  cares: readonly CareInfo[];
  /** A medicine was pressed. */
  onPress?: () => void;
}

/** The medicines that somebody shares, by what they are taken for. */
export const SharedCares = ({ cares, onPress }: SharedCaresProps) =>
  cares.map(({ id, name, member_medications_info }) => (
    <View key={id} style={styles.care}>
      <BrandText isStrong accessibilityLabel={`Tratamento ${name}`} testID={`rot_subtitle_${name}`}>
        {name}
      </BrandText>
      {member_medications_info.map(medicament => (
        <MedicamentItem key={medicament.member_medication_id} medicament={medicament} handlePress={onPress} />
      ))}
    </View>
  ));

const styles = StyleSheet.create({ care: { gap: 12 } });
