import { masks } from '@zq-bc/design-system';
import { digitsOf, tidy, useRefInject } from '@zq-bc/ports';
import type { CaregiverList, SelectedMedication } from '@zq-bc-adherence/business-impl/contracts';
import { readClock } from '@zq-bc-adherence/business-impl/rules';
import { useState } from 'react';

/** What the flow is opened with, also on the way back from where the missing days are set. */
export interface GivenInvitation {
  /** Whose invitation is changed; missing for a new one. */
  caregiver?: CaregiverList;
  selectedMedications?: SelectedMedication[];
  step?: number;
}

const sharedWith = ({ cares_info }: CaregiverList): SelectedMedication[] =>
  cares_info.flatMap(care =>
    care.member_medications_info.map(({ member_medication_id, medication_info, repurchase_date }) => ({
      value: String(member_medication_id),
      medication: medication_info.medication_name,
      treatment: String(care.id),
      treatmentName: care.name,
      repurchase_date: repurchase_date ? readClock(`${repurchase_date} 00:00`) : undefined,
    })),
  );

function selectionOf({ caregiver, selectedMedications = [] }: GivenInvitation): SelectedMedication[] {
  return selectedMedications.length > 0 || !caregiver ? selectedMedications : sharedWith(caregiver);
}

/** An invitation as it is being filled in, and how to send it. */
export function useInvitation(given: GivenInvitation) {
  const { caregiver } = given;
  const controller = useRefInject('CaregiverAdherenceController');
  const [opened, setOpened] = useState(given);
  const [step, setStep] = useState(given.step ?? 1);
  const [selection, setSelection] = useState(() => selectionOf(given));
  const [name, setName] = useState(caregiver?.caregiver_name ?? '');
  const [phone, setPhone] = useState(masks.maskText(masks.mobile, digitsOf(caregiver?.phone)));
  if (opened !== given) {
    setOpened(given);
    setStep(given.step ?? 1);
    setSelection(selectionOf(given));
  }

  const send = (): Promise<boolean> => {
    const info = {
      name: tidy(name),
      phone: digitsOf(phone),
      email: null,
      member_medication_ids: selection.map(({ value }) => Number(value)),
    };
    if (!caregiver) return controller.save({ caregiver_info: info });
    const { member_caregiver_id } = caregiver;
    return controller.update({ caregiver_info: { ...info, member_caregiver_id } });
  };
  return { step, setStep, selection, setSelection, name, setName, phone, setPhone, send };
}
