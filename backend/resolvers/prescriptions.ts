import { findProduct } from '../data/products.ts';
import { serviceError } from '../errors.ts';
import type { MutationSendPrescriptionArgs, Success } from '../schema.generated.ts';

export const prescriptionMutations = {
  sendPrescription({ prescription }: MutationSendPrescriptionArgs): Success {
    const { sku, recipeByToken, recipeByPhone, recipeBase64Attach } = prescription;
    if (!findProduct(String(sku))) throw serviceError('Não encontramos este medicamento.');
    if (!recipeByToken && !recipeByPhone && !recipeBase64Attach) throw serviceError('Falta a receita.');
    return { success: true };
  },
};
