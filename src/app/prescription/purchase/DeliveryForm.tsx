import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { CartProvider, findCartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { mutate, type RequestFailure } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { Localized } from '~/app/core/texts';
import type { PrescriptionInput } from '~/app/data/graphql/operations.generated';
import { UploadPrescriptionProvider } from '../state/UploadPrescriptionProvider';
import { RecipeUploadForm } from './RecipeUploadForm';
import type { Recipe, UploadType } from './recipe';
import { SuccessScreen } from './SuccessScreen';
import { PatientForm, RecipeForm } from './steps';

interface DeliveryFormProps {
  backStep: (step: 'cepCheckPage') => void;
  /** Records that the purchase goes to the customer's home. */
  chooseDelivery: () => void;
  defaultPhone: string;
  sku: number;
  /** Ends when the medicine is in the cart, or couldn't be put there. */
  addToCart: (sku: number) => Promise<unknown>;
  dismissModal: () => void;
}

const ways = { token: 'recipeByToken', phone: 'recipeByPhone', upload: 'recipeBase64Attach' } as const;

/** Only the way that was chosen in the end counts. */
function toInput(sku: number, recipe: Recipe, type: UploadType): PrescriptionInput {
  const { recipeByToken, recipeByPhone, recipeBase64Attach, recipeQty, ...said } = recipe;
  const way = ways[type];
  return { ...(said as PrescriptionInput), sku, recipeQty: Number(recipeQty), [way]: recipe[way] };
}

const countInCart = (sku: number) =>
  findCartItem(Container.get(CartProvider).state.simpleProductList, { sku })?.qty ?? 0;

/** Collects the prescription in three steps, sends it, and puts the medicine into the cart. */
export function DeliveryForm(props: DeliveryFormProps) {
  const { backStep, chooseDelivery, defaultPhone, sku, addToCart, dismissModal } = props;
  const [form, setRecipe] = useState<Recipe>({ recipeByPhone: defaultPhone });
  const [step, setStep] = useState(1);
  const [uploadType, setUploadType] = useState<UploadType>();
  /** What the pharmacy has got already. */
  const [sent, setSent] = useState<string>();
  const [failure, setFailure] = useState<string>();
  const [isLoading, submit] = useSubmission();
  const setForm = (key: keyof Recipe, value: string) => setRecipe(recipe => ({ ...recipe, [key]: value }));

  async function send(prescription: PrescriptionInput): Promise<boolean> {
    const content = JSON.stringify(prescription);
    if (content === sent) return true;
    const onError = ({ message }: RequestFailure) => setFailure(message);
    // A medicine has one prescription, and may be told twice of it.
    const answer = await mutate('send-prescription', { prescription }, { onError, whenLost: 'repeat' });
    if (!answer) return false;
    setSent(content);
    Container.get(UploadPrescriptionProvider).saveUploadedPrescriptionSku(sku, 0).catch(captureException);
    return true;
  }
  async function uploadRecipe() {
    setFailure(undefined);
    if (!uploadType || !(await send(toInput(sku, form, uploadType)))) return;
    const before = countInCart(sku);
    await addToCart(sku);
    if (countInCart(sku) <= before) {
      setFailure(Localized.strings.prescription.upload.notAdded);
      return;
    }
    chooseDelivery();
    setStep(4);
  }

  const steps = { form, setForm, nextStep: () => setStep(step + 1) };
  if (step === 1) return <RecipeForm {...steps} backStep={() => backStep('cepCheckPage')} />;
  if (step === 2) return <PatientForm {...steps} backStep={() => setStep(1)} />;
  if (step === 4) return <SuccessScreen uploadType={uploadType} dismissModal={dismissModal} />;
  return (
    <RecipeUploadForm
      setForm={setForm}
      uploadRecipe={() => void submit(uploadRecipe)}
      setUploadType={setUploadType}
      isLoading={isLoading}
      failure={failure}
      defaultPhone={defaultPhone}
    />
  );
}
