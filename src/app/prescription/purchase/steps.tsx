import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Form, Validators } from '~/app/components/form';
import { PickerField } from '~/app/components/picker-field';
import { TextField } from '~/app/components/text-field';
import { Body, Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { FormStep, RecipeField } from './pieces';
import type { StepProps } from './recipe';

/** Step 1: what the prescription says. */
export function RecipeForm({ form, setForm, backStep, nextStep }: StepProps) {
  const { name, birthdate } = Localized.strings.form;
  return (
    <FormStep
      counter={1}
      title={Localized.strings.prescription.recipe.title}
      onBack={backStep}
      onNext={nextStep}
    >
      <Confirmation>
        <AssetImage value="icon.atomic.check" size="xsmall" type="success" />
        <View style={{ flex: 3 }}>
          <Bold>{Localized.strings.prescription.recipe.intro}</Bold>
          <Body>{Localized.strings.prescription.recipe.introText}</Body>
        </View>
      </Confirmation>
      <RecipeField
        name="patientName"
        label={Localized.strings.prescription.recipe.patient}
        type={TextField.Type.PersonName}
        initialValue={form.patientName}
        setForm={setForm}
        validators={[Validators.Name(name.pattern), Validators.HasTwoWords(name.required)]}
      />
      <Pair>
        <View style={{ flex: 2 }}>
          <RecipeField
            name="recipeDate"
            label={Localized.strings.prescription.recipe.date}
            type={TextField.Type.Date}
            placeholder={Localized.strings.form.date}
            initialValue={form.recipeDate}
            setForm={setForm}
            validators={[Validators.Birthdate(birthdate.pattern)]}
          />
        </View>
        <View style={{ flex: 1 }}>
          <RecipeField
            name="recipeQty"
            label={Localized.strings.general.quantity}
            type={TextField.Type.Numeric}
            autoCapitalize="none"
            initialValue={form.recipeQty}
            setForm={setForm}
            validators={[Validators.Required(Localized.strings.prescription.recipe.quantityRequired)]}
          />
        </View>
      </Pair>
    </FormStep>
  );
}

/** As the pharmacy takes it, without the dots and the dash that the card has. */
const toRg = (text: unknown) =>
  String(text ?? '')
    .replace(/[\s.-]/g, '')
    .toUpperCase();

function printedRg() {
  const rg = Validators.ExactLength(9, Localized.strings.prescription.patient.rgInvalid);
  return { ...rg, validationFn: (value: unknown) => rg.validationFn(toRg(value)) };
}

/** Step 2: whose it is. */
export function PatientForm({ form, setForm, backStep, nextStep }: StepProps) {
  const { male, female } = Localized.strings.form.gender;
  const genders = [
    { label: male, value: 'M' },
    { label: female, value: 'F' },
  ];
  return (
    <FormStep
      counter={2}
      title={Localized.strings.prescription.patient.title}
      onBack={backStep}
      onNext={nextStep}
    >
      <RecipeField
        name="patientRg"
        label={Localized.strings.prescription.patient.rg}
        initialValue={form.patientRg}
        setForm={(key, value) => setForm(key, toRg(value))}
        validators={[printedRg()]}
      />
      <RecipeField
        name="patientBirth"
        label={Localized.strings.prescription.patient.birthdate}
        type={TextField.Type.Date}
        placeholder={Localized.strings.form.date}
        initialValue={form.patientBirth}
        setForm={setForm}
        validators={[Validators.Birthdate(Localized.strings.prescription.patient.birthdateRequired)]}
      />
      <Form.Field
        name="patientGender"
        label={Localized.strings.prescription.patient.gender}
        initialValue={form.patientGender}
        validators={[Validators.Required(Localized.strings.form.gender.required)]}
        onValueChange={(value: string) => setForm('patientGender', value)}
      >
        <PickerField items={genders} placeholder={Localized.strings.prescription.patient.choose} />
      </Form.Field>
    </FormStep>
  );
}

const Pair = styled(View)({ flexDirection: 'row', columnGap: 12 });
const Confirmation = styled(View)(({ border, color, spacing }) => ({
  flexDirection: 'row',
  columnGap: spacing.small,
  padding: spacing.medium,
  borderRadius: border.radius,
  backgroundColor: color.greenLight,
}));
