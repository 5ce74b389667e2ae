import { choose } from '../data/chance.ts';
import { type CatalogueProduct, findProduct, priceIn } from '../data/products.ts';
import { findProgramme, type Programme, programmes } from '../data/programmes.ts';
import type { Region } from '../data/regions.ts';
import { businessError } from '../errors.ts';
import { toPercentage, toPrice } from '../money.ts';
import { beginDiscount, PROGRAMME_LIMIT, type ProgrammeDiscount } from '../programmeDiscounts.ts';
import type {
  DiscountRuleGroup,
  DoctorRegister,
  LaboratoryProgramme,
  MutationActivatePbmArgs,
  MutationDeactivatePbmArgs,
  MutationPreAuthArgs,
  MutationSignUpPbmArgs,
  PbmActivationResult,
  PbmSignUpResult,
  QueryGetDoctorRegisterArgs,
  QueryListActivatePbmSkusArgs,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { openCart } from './cart.ts';
import { regionOf } from './regionOf.ts';
import { programmeLogo, toProduct } from './toProduct.ts';

const digitsOf = (text?: string | null) => (text ?? '').replace(/\D/g, '');
const memberKey = ({ id }: Programme, identifier?: string | null) => `${id} ${digitsOf(identifier)}`;

/** The shortest card number; anything shorter names nobody. */
const SHORTEST_IDENTIFIER = 8;

function discountOf(asked: { cartToken?: string | null }, context: Context): ProgrammeDiscount | undefined {
  const held = context.programme ?? context.state.carts.get(asked.cartToken ?? '')?.programme;
  return held?.skus.size ? held : undefined;
}

interface Asked {
  sku?: number | null;
  skuString?: string | null;
}

const productOf = ({ sku, skuString }: Asked) => findProduct(sku ?? skuString);

const describeProgramme = ({ id, name, formType }: Programme, context: Context): LaboratoryProgramme => ({
  idPbm: String(id),
  name,
  formType,
  isApplied: false,
  minPrice: toPrice(0),
  savingPercentage: toPercentage(1, 1),
  logo: programmeLogo(id, context),
  logoUrl: programmeLogo(id, context),
});

/** What the programme must know before this customer gets its price. */
function missingStep(programme: Programme, asked: MutationActivatePbmArgs, context: Context) {
  const { programmeMembers, programmeTerms } = context.state;
  const key = memberKey(programme, asked.cpf);
  if (programme.hasTerms && !programmeTerms.has(key)) return 'acceptLgpd';
  if (programme.asks === 'prescription') return asked.recipeData ? undefined : 'dadosReceita';
  if (programmeMembers.has(key)) return undefined;
  return programme.asks === 'doctor' ? 'dadosMedico' : 'cadastro';
}

function checkQuantity({ name }: Programme, qty: number): void {
  if (qty <= PROGRAMME_LIMIT) return;
  throw businessError(`O programa ${name} autoriza até ${PROGRAMME_LIMIT} unidades por compra.`, {
    internal_code: 'QTY_REQUESTED_UNAUTHORIZED',
  });
}

function activatePbm(asked: MutationActivatePbmArgs, context: Context): PbmActivationResult {
  const region = regionOf(asked.branchIdBranchStockIdWhenUserOpenApp, context);
  const product = productOf(asked);
  const programme = findProgramme(product?.programme?.id);
  if (!product || !programme)
    return { status: 'error', message: 'Este produto não tem desconto de laboratório.' };
  if (digitsOf(asked.cpf).length < SHORTEST_IDENTIFIER) {
    return { status: 'error', message: 'Não encontramos este CPF, cartão ou cupom.' };
  }
  const held = discountOf(asked, context);
  const pbm = describeProgramme(programme, context);
  const status = missingStep(programme, asked, context);
  if (status) {
    const { origin } = context;
    const terms = `${origin}/programmes/${programme.id}/terms?cpf=${digitsOf(asked.cpf)}`;
    return {
      status,
      pbm,
      message:
        status === 'acceptLgpd' ? `Aceite os termos do programa ${programme.name} para continuar.` : null,
      idPatient: status === 'dadosMedico' ? memberKey(programme, asked.cpf).replace(' ', '-') : null,
      urlTerms: status === 'acceptLgpd' ? terms : null,
    };
  }
  checkQuantity(programme, asked.qty);
  // Whoever gives up a discount for another one gets that at once.
  const other = held && held.programmeId !== programme.id && findProgramme(held.programmeId);
  if (other) return { status: 'conflito', pbm: describeProgramme(other, context) };
  const discount = held ?? beginDiscount(programme.id, context.state);
  discount.skus.add(product.sku);
  return {
    status: 'sucesso',
    pbmToken: discount.token,
    pbm,
    product: toProduct(product, region, { ...context, programme: discount }),
  };
}

function deactivatePbm(asked: MutationDeactivatePbmArgs, context: Context): PbmActivationResult {
  const region = regionOf(asked.branchIdBranchStockIdWhenUserOpenApp, context);
  const skus = [...asked.skus, ...(asked.skusString ?? [])].map(Number);
  const held = discountOf(asked, context);
  const product = findProduct(skus.find(Boolean));
  const isOther = held && held.programmeId !== product?.programme?.id;
  for (const sku of isOther ? [...held.skus] : skus) held?.skus.delete(sku);
  return {
    status: 'sucesso',
    pbmToken: held?.skus.size ? held.token : null,
    product: product && toProduct(product, region, { ...context, programme: held }),
  };
}

function preAuth(asked: MutationPreAuthArgs, context: Context): PbmActivationResult {
  const region = regionOf(null, context);
  const product = productOf(asked);
  const programme = findProgramme(product?.programme?.id);
  const held = discountOf(asked, context);
  if (!product || !programme || !held?.skus.has(product.sku)) {
    return { status: 'error', message: 'O desconto do laboratório não vale mais. Ative de novo.' };
  }
  const { cart } = openCart(asked, context);
  const inCart = asked.addCartQty ? (cart.lines.find(({ sku }) => sku === product.sku)?.qty ?? 0) : 0;
  checkQuantity(programme, asked.qty + inCart);
  return { status: 'sucesso', product: toProduct(product, region, { ...context, programme: held }) };
}

function signUpPbm({ signUp }: MutationSignUpPbmArgs, { state }: Context): PbmSignUpResult {
  const programme = findProgramme(productOf(signUp)?.programme?.id);
  if (!programme) return { status: 'error' };
  state.programmeMembers.add(memberKey(programme, signUp.cpf));
  return { status: 'sucesso' };
}

const doctors = ['Helena Prado Lima', 'Rafael Antunes', 'Sônia Castilho', 'Ivo Menezes'];

/** Registers that end in 0 are nobody's. */
function getDoctorRegister({ doctorNumber, statesAbbreviation }: QueryGetDoctorRegisterArgs): DoctorRegister {
  const isKnown = !doctorNumber.endsWith('0');
  return { doctorName: isKnown ? choose(doctors, Number(doctorNumber), statesAbbreviation) : null };
}

/** What the programme takes off one unit and more. */
function discountRules({ programme, cents }: CatalogueProduct, region: Region): DiscountRuleGroup[] {
  if (!programme) return [];
  const { label } = toPercentage(programme.cents, cents);
  const [own, ordinary] = [priceIn(programme.cents, region), priceIn(cents, region)];
  const discountRules = [1, 2, 3].map(qty => ({
    ruleDiscountLabel: `${label} de desconto`,
    ruleDiscountDescription: `Em até ${PROGRAMME_LIMIT} unidades por compra`,
    discount: label,
    quantity: qty === 1 ? '1 unidade' : `${qty} unidades`,
    totalSavingsLabel: `Economia de ${toPrice((ordinary - own) * qty).label}`,
    valueWithoutDiscount: toPrice(ordinary * qty).label,
    valueWithDiscount: toPrice(own * qty).label,
  }));
  return [{ discountRules }];
}

/** What only the product's own page tells of its programme. */
export function programmeDetails(product: CatalogueProduct, region: Region, { origin }: Context) {
  const programme = findProgramme(product.programme?.id);
  return {
    discountRulesPbm: discountRules(product, region),
    pbmExternalSignUpUrl:
      programme?.asks === 'siteSignUp' ? `${origin}/programmes/${programme.id}/sign-up` : null,
  };
}

export const programmeQueries = {
  listPbm: (_: unknown, context: Context) =>
    programmes.map(({ id, name }) => ({
      programId: String(id),
      name,
      logoUrl: programmeLogo(id, context),
    })),
  listActivatePbmSkus: (asked: QueryListActivatePbmSkusArgs, context: Context) =>
    [...(discountOf(asked, context)?.skus ?? [])].map(String),
  getDoctorRegister,
};

export const programmeMutations = { activatePbm, deactivatePbm, preAuth, signUpPbm };
