import type {
  ActivatedZivo,
  MutationActivateZivoArgs,
  MutationSubscribeProductArgs,
  SubscribeProductResult,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { customerOf, requireCustomer } from './customerOf.ts';

function activateZivo({ zivoCode, token }: MutationActivateZivoArgs, context: Context): ActivatedZivo {
  const { activatedOffers } = requireCustomer({ token }, context);
  if (!activatedOffers.includes(zivoCode)) activatedOffers.push(zivoCode);
  return { code: zivoCode };
}

function subscribeProduct(
  { userToken }: MutationSubscribeProductArgs,
  context: Context,
): SubscribeProductResult {
  const customer = customerOf({ token: userToken }, context);
  return customer
    ? { result: true, message: `Avisaremos em ${customer.user.email} quando o produto chegar.` }
    : { result: false, message: 'Entre na sua conta para receber o aviso.' };
}

export const offerMutations = { activateZivo, subscribeProduct };
