import type { PrescriptionInput } from '~/app/data/graphql/operations.generated';

export type UploadType = 'token' | 'phone' | 'upload';

/** What the customer has said of the prescription so far, as it is typed. */
export type Recipe = Partial<Record<Exclude<keyof PrescriptionInput, 'sku'>, string>>;

export type SetForm = (key: keyof Recipe, value: string) => void;

export interface StepProps {
  form: Recipe;
  setForm: SetForm;
  backStep: () => void;
  nextStep: () => void;
}
