type Text = string | number | null | undefined;

const saving = (amount: Text) => `Ganhe ${amount} de desconto`;

const common = {
  myCoupons: 'Meus cupons',
  couponsDiscount: 'Cupom de desconto',
  couponPrime: 'Cupom Reduz',
  couponDetails: 'Detalhes do cupom',
  rules: 'Regras',
  validity: 'Validade',
  termOfUse: 'Prazo de uso',
  close: 'Fechar',
  seeDetails: 'Ver regras',
  validityUntil: (date?: Text) => `Vence no dia ${date ?? ''}`,
  offAllApp: (amount: Text) => [`${amount} de desconto`, 'OFF em todo o app'],
  allPurchaseUp: (amount: Text, minimum: Text) => [`${amount} de desconto`, `em compras acima de ${minimum}`],
  primeTitle: (amount: Text, minimum: Text) => [
    `${amount} de desconto`,
    `em compras acima de ${minimum} na farmácia ou app`,
  ],
  winDiscountValue: saving,
  winDiscountPercentage: saving,
  showMyCoupons: 'Ver meus cupons',
  addCoupon: 'Adicione um cupom de desconto',
  couponApplied: 'Cupom aplicado!',
  couponAppliedProvider: (total: Text, added: Text) => `${added} de ${total} itens elegíveis adicionados`,
  couponsPrimeAvailable: (count: Text) => `Você tem ${count} cupom disponível`,
  youHaveCoupons: (count: Text) => `Você tem ${count} Cupons disponíveis.`,
  typeTheCoupon: 'Digite o código',
  add: 'Adicionar',
  couponActivated: 'Cupom ativado!',
  couponAdd: 'Cupom adicionado!',
  couponActive: 'Cupom ativo',
  couponAvailable: 'Cupom disponível',
  emptyCoupon: 'Você ainda não tem cupons para ativar',
  couponActivatedSuccess: 'Cupom aplicado com sucesso!',
  activate: 'Ativar cupom',
  searchProducts: 'Buscar produtos',
  invalidCoupon: 'Cupom inválido, digite novamente.',
  justInApp: 'Exclusivo no APP',
  couponCheckoutTitle: (name: Text) => `Cupom de ${name}.`,
  applied: 'Aplicado',
  default: 'default',
  available: 'disponivel',
  discountForYou: 'de desconto para você',
  /** A remote-config switch. */
  flagNavigation: 'coupon_home_navigation',
};

const ofBrand = (club: string, brand: string) => ({
  ...common,
  exclusivePrime: `Só tem no Clube ${club}`,
  enjoyTheDiscount: (isOnlyApp: boolean) =>
    isOnlyApp
      ? `Cupom ativado! \nAproveite o desconto exclusivo \nno seu app ${brand}.`
      : `Cupom ativado! \nAproveite o desconto no app ou em \nqualquer loja ${brand}.`,
});

/** Every text of the coupons, in each brand's words. */
export const ConstantsTov = ofBrand('Calmitov', 'Calmitov');
export const ConstantsQuor = ofBrand('Quor', 'Calmi Quor');

export type ConstantsTable = typeof ConstantsTov;
