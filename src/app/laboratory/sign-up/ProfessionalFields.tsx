import { useState } from 'react';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { PickerField, type PickerItem } from '~/app/components/picker-field';
import { TextField } from '~/app/components/text-field';
import { PbmBoardType } from '~/app/core/enums';
import { addNullItemIfAndroid, mapStates } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { SignUpTextField } from './SignUpTextField';
import { useDoctorName } from './useDoctorName';

const mapDoctorBoardTypes = () =>
  addNullItemIfAndroid([
    { value: PbmBoardType.crm, label: 'CRM' },
    { value: PbmBoardType.cro, label: 'CRO' },
  ]);

/** Who has prescribed the medicine. */
export function ProfessionalFields() {
  const [board, setBoard] = useState<string>(PbmBoardType.crm);
  const { isEditable, look } = useDoctorName();
  const { form, automationTestId } = Localized.strings;
  const ids = automationTestId.pbm.signUp;
  const number = board === PbmBoardType.crm ? form.doctorCrm : form.doctorCro;
  const { Required } = Validators;
  return (
    <>
      <Form.Field
        name="boardType"
        initialValue={PbmBoardType.crm}
        validators={[Required(form.doctorBoardType.required)]}
        onValueChange={(chosen: string) => {
          setBoard(chosen);
          void look();
        }}
      >
        <InputLabelOverField label={form.doctorBoardType.label}>
          <PickerField items={mapDoctorBoardTypes() as PickerItem[]} testID={ids.radioDoctorBoardTypeField} />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator small />
      <SignUpTextField
        name="boardNumber"
        label={number.label}
        placeholder={number.placeholder}
        type={TextField.Type.Numeric}
        validators={[Required(number.required)]}
        testID={ids.doctorBoardNumberField}
        onChange={documentDoctor => void look({ documentDoctor })}
      />
      <Form.Field
        name="doctorState"
        validators={[Required(form.doctorState.required)]}
        onValueChange={(doctorState: string) => void look({ doctorState })}
      >
        <InputLabelOverField label={form.doctorState.label}>
          <PickerField
            items={mapStates() as PickerItem[]}
            placeholder=" "
            testID={ids.radioDoctorStateField}
          />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator small />
      <SignUpTextField
        name="doctorName"
        label={form.doctorName.label}
        placeholder={form.doctorName.placeholder}
        editable={isEditable}
        validators={[Required(form.doctorName.required)]}
        testID={ids.doctorNameField}
      />
      <VSeparator />
    </>
  );
}
