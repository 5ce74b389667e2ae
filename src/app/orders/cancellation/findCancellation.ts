import { Localized } from '~/app/core/texts';
import type { Order } from '../state/Order';
import { checkQtdProductsType, getSellerIsZQ, type ProductCounts } from '../state/orderRules';

export enum CancellationFlow {
  /** The customer cancels it in the app. */
  CANCELAMENTO = 'cancelamento',
  DEVOLUCAO = 'devolucao',
  /** Its invoice has been issued, so it is returned rather than cancelled. */
  DEVOLUCAO_NFE = 'devolucao_nfe',
}

export type ProductsType =
  'ProductHybrid' | 'ControlledOnly' | 'ThermolabileOnly' | 'Product1POnly' | 'Product3POnly';

export interface CancellationCase {
  flow: CancellationFlow;
  sellerZQ: boolean;
  /** The order can be exchanged or returned. */
  showBanner: boolean;
  productsType?: ProductsType;
}

const { CANCELAMENTO, DEVOLUCAO, DEVOLUCAO_NFE } = CancellationFlow;

/** Which way an order in a status goes; the last that fits decides. */
export function listStatus(): { status: string; flow: CancellationFlow }[] {
  const texts = Localized.strings.cancellationOrder.orderDetail.listStatus;
  return [
    { status: texts.emAnalise, flow: CANCELAMENTO },
    { status: texts.emSeparacao, flow: CANCELAMENTO },
    { status: texts.prontoParaRetirada, flow: DEVOLUCAO_NFE },
    { status: texts.emTransporte, flow: DEVOLUCAO_NFE },
    { status: texts.entregue, flow: DEVOLUCAO_NFE },
    { status: texts.cancelado, flow: DEVOLUCAO },
    { status: texts.pagamentoRecusado, flow: DEVOLUCAO },
  ];
}

function flowByStatus({ currentStatus, statusHistoryV2 }: Order, sellerZQ: boolean): CancellationFlow {
  const { title: invoiceIssued } = Localized.strings.orderDetail.cancellation.nfe_status;
  if (!statusHistoryV2) return CANCELAMENTO;
  if (statusHistoryV2.some(({ title, status }) => title === invoiceIssued && status === 'success')) {
    return DEVOLUCAO_NFE;
  }
  const title = currentStatus?.title?.toLowerCase();
  if (title === '' || title === '"em andamento"') return DEVOLUCAO;
  const match = listStatus().findLast(({ status }) => title?.includes(status.toLowerCase()));
  if (!match) return CANCELAMENTO;
  return sellerZQ ? match.flow : DEVOLUCAO;
}

function productsTypeOf(counts: ProductCounts): ProductsType | undefined {
  const { controlled, thermolabile, hybrid, product1P, product3P } = counts;
  const kinds: [count: number, type: ProductsType][] = [
    [controlled, 'ControlledOnly'],
    [thermolabile, 'ThermolabileOnly'],
    [product1P, 'Product1POnly'],
    [product3P, 'Product3POnly'],
  ];
  const present = kinds.filter(([count]) => count > 0);
  return hybrid > 0 || present.length > 1 ? 'ProductHybrid' : present[0]?.[1];
}

/** How an order is cancelled or given back. */
export function findCancellation(order: Order): CancellationCase {
  const sellerZQ = getSellerIsZQ(order);
  const counts = checkQtdProductsType(order);
  const needsCare = counts.controlled + counts.thermolabile + counts.hybrid > 0;
  const flow = needsCare ? DEVOLUCAO_NFE : flowByStatus(order, sellerZQ);
  return {
    flow,
    sellerZQ,
    showBanner: flow === DEVOLUCAO_NFE && !needsCare,
    productsType: productsTypeOf(counts),
  };
}
