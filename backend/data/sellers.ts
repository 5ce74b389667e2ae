import type { Seller, SellerDetail } from '../schema.generated.ts';

export const OWN_SELLER = '1';

/** The group's own shops, and who sells through them. */
export const sellers: (Seller & SellerDetail)[] = [
  {
    id: OWN_SELLER,
    name: 'Calmitov',
    zqLog: true,
    legalName: 'Drogarias Quor Calmitov S.A.',
    cnpj: '11.222.333/0001-81',
    address: { street: 'Avenida das Nações', number: '1200', complement: '8º andar' },
  },
  {
    id: '101',
    name: 'Mundo Ninar',
    zqLog: true,
    legalName: 'Mundo Ninar Comércio de Artigos Infantis Ltda.',
    cnpj: '73.410.582/0001-58',
    address: { street: 'Rua das Acácias', number: '85' },
  },
  {
    id: '102',
    name: 'Bem Viver Distribuidora',
    zqLog: false,
    legalName: 'Bem Viver Distribuidora de Cosméticos Ltda.',
    cnpj: '51.882.746/0001-07',
    address: { street: 'Avenida dos Jacarandás', number: '430', complement: 'Galpão 2' },
  },
  {
    id: '103',
    name: 'Loja do Fôlego',
    zqLog: false,
    legalName: 'Fôlego Suplementos e Esportes Ltda.',
    cnpj: '92.013.647/0001-76',
    address: { street: 'Rua do Comércio', number: '1017' },
  },
];

export const findSeller = (id: string | number) => sellers.find(seller => seller.id === String(id));
