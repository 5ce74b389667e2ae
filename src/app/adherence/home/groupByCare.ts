import type { MemberMedication } from '../state/AdherenceState';

/** The medicines that are taken for the same reason */
export interface TreatmentGroup {
  treatment_info: string;
  medication: MemberMedication[];
}

const isOther = ({ treatment_info }: TreatmentGroup) => treatment_info.includes('Outros');

/** By the names of the cares, those without one of their own last. */
export function groupByCare(medications: readonly MemberMedication[]): TreatmentGroup[] {
  const names = new Set(medications.map(({ care_info }) => care_info.name));
  return [...names]
    .map(name => ({
      treatment_info: name,
      medication: medications.filter(({ care_info }) => care_info.name === name),
    }))
    .sort(
      (one, next) =>
        Number(isOther(one)) - Number(isOther(next)) || one.treatment_info.localeCompare(next.treatment_info),
    );
}
