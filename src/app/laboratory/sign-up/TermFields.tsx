import { CheckboxField } from '~/app/components/checkbox-field';
import { type FieldValidator, Form, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { Localized } from '~/app/core/texts';
import type { Consent } from './toSignUpRecord';

interface TermProps {
  name: Consent;
  label: string;
  validators?: FieldValidator[];
}

/** Always the same list: another one would empty the box again. */
const unticked: string[] = [];

const Term = ({ name, label, validators }: TermProps) => (
  <Form.Field name={name} initialValue={unticked} validators={validators}>
    <CheckboxField id={name} testID={Localized.strings.automationTestId.pbm.signUp.checkboxTerm(label)}>
      {label}
    </CheckboxField>
  </Form.Field>
);

/** The programme's terms, and how it may get in touch. */
export function TermFields({ hasContacts, needsSms }: { hasContacts: boolean; needsSms: boolean }) {
  const texts = Localized.strings.form.pbmTerms;
  return (
    <>
      <Term
        name="acceptTerm"
        label={texts.acceptPbmTerms}
        validators={[Validators.Required(texts.required)]}
      />
      {hasContacts && (
        <>
          <Term name="acceptPhone" label={texts.acceptPhoneContact} />
          <Term
            name="acceptSMS"
            label={texts.acceptSmsContact}
            validators={needsSms ? [Validators.Required(texts.requiredLgpdVMS)] : undefined}
          />
          <Term name="acceptEmail" label={texts.acceptEmailContact} />
          <Term name="acceptMail" label={texts.acceptMailContact} />
        </>
      )}
      <VSeparator />
    </>
  );
}
