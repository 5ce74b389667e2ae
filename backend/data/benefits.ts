import type { BenviraCard, BenviraProductDiscounts } from '../schema.generated.ts';

export interface BenefitCard extends Omit<BenviraCard, 'cardDefault'> {
  rules: BenviraProductDiscounts;
}

/** What a customer's companies grant. */
export interface BenefitAccount {
  cards: BenefitCard[];
  /** The card whose prices hold */
  activeCode?: number;
  /** Reais of the salary that payroll debit may still take */
  creditLimit: number;
}

const rules = (TG: number, NG: number, TM: number, NT: number, DI: number) => ({ TG, NG, TM, NT, DI });

const card = (
  customerId: number,
  cardCode: number,
  companyName: string,
  name: string,
  more: Pick<BenefitCard, 'rules'> & Partial<BenefitCard>,
): BenefitCard => ({
  customerId,
  cardCode,
  companyName,
  name,
  cardType: 'Laranja',
  allowsOnlineBuy: true,
  isBenvira: false,
  isBenviraCare: false,
  paymentTypePlan: 1,
  customerHolderId: customerId,
  isCardHolder: true,
  statusCompany: 1,
  identificationType: 'CPF',
  ...more,
});

/** A fresh copy by the customers' ids, since customers change their cards. README.md has the table. */
export const createBenefitAccounts = (): Map<number, BenefitAccount> =>
  new Map([
    [
      1006,
      {
        creditLimit: 0,
        cards: [
          card(7001, 6052810004417, 'Tecelagem Aurora do Vale', 'BENEDITA MARIA SOUZA LOPES', {
            rules: rules(20, 15, 10, 10, 5),
          }),
          card(7002, 6052810009920, 'Vida Plena Saúde', 'BENEDITA LOPES', {
            cardType: 'Verde',
            isBenvira: true,
            isBenviraCare: true,
            basketValue: 60,
            rules: rules(30, 25, 15, 15, 10),
          }),
          card(7003, 605281000105, 'Clube dos Servidores', 'BENEDITA LOPES', {
            allowsOnlineBuy: false,
            rules: rules(10, 10, 5, 5, 0),
          }),
        ],
      },
    ],
    [
      1008,
      {
        creditLimit: 150,
        cards: [
          card(7101, 6052810020031152, 'Metalúrgica Pedra Azul', 'JOAQUIM PRADO', {
            cardType: 'Verde',
            isBenvira: true,
            paymentTypePlan: 2,
            rules: rules(25, 20, 15, 12, 8),
          }),
        ],
      },
    ],
  ]);
