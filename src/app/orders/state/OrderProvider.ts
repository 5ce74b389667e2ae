import { clock } from '@zq-bc/ports';
import dayjs from 'dayjs';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { EnvironmentService } from '~/app/core/environment';
import { type MutationVariables, mutate, query } from '~/app/core/graphql';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { orderDetailEvents } from '../detail/orderDetailEvents';
import type { Order } from './Order';
import { getBannerImageStatus, TimelineStatusToTagStatus } from './orderStatus';
import { type Cancellation, type OrderState, standingOf } from './standingOf';

const FIRST_PAGE = 0;
/** Older orders don't count as being in progress, whatever their status. */
const ORDER_DAYS_LIMIT = 7;
/** The status of a cancellation that was made. */
const DONE = 204;
const ended = ['Pedido Cancelado', 'Entregue'];

const switches = {
  newCancelMessage: 'enable_new_cancel_message',
  enableCancelOrder: 'enable_cancel_order',
  enableFlowCancelMessages: 'enable_flow_cancel_messages',
  disableCancelReasons: 'disable_cancel_reasons',
  deliveryV3Flag: 'appsq5_220_deliveryv3',
  newTimeline: 'enable_new_timeline',
  isActivePaymentLink: 'enable_payment_link',
  showTrackOrderButton: 'show_track_order_button',
} as const;

type Switches = Record<keyof typeof switches, boolean>;

function readSwitches(): Switches {
  const entries = Object.entries(switches).map(([name, key]) => [name, isOn(key)]);
  return Object.fromEntries(entries);
}

interface StatusTag {
  color: 'info' | 'success' | 'danger';
  text: string;
}

export interface CancelReason {
  value: number;
  label: string;
}

interface OrdersState extends Switches {
  hasOrderInProgress: boolean;
  /** Whose order was asked for last; a guest has none. */
  orderAskedFor?: string;
  /** By the order's number: asked for, without an answer yet, or made since the order was loaded */
  cancellations: Readonly<Record<string, Cancellation>>;
}

const genericError = () => new Error(Localized.strings.errors.genericErrorMessage);

/** The switches of the order pages, whether an order is on its way, and the cancellation of one. */
export class OrderProvider extends CustomerContainer<OrdersState> {
  state: OrdersState = {
    hasOrderInProgress: false,
    cancellations: {},
    ...readSwitches(),
  };

  constructor() {
    super();
    // The home page is to know before the customer is back there.
    Container.get(UserProvider).onLogin(() => this.hasOrderPending());
  }

  override reset(): void {
    this.setState({ hasOrderInProgress: false, cancellations: {} });
  }

  refresh(): void {
    this.setState(readSwitches());
  }

  getEnableNewCancelMessage = async () => this.state.newCancelMessage;

  async hasOrderPending(): Promise<void> {
    const session = Container.get(UserProvider);
    const isLogged = Boolean(session.getToken());
    const orderAskedFor = session.getCustomerId() ?? 'guest';
    const pagination = new PaginationToGraphQLMapper().map(FIRST_PAGE);
    if (!isLogged) {
      this.setState({ hasOrderInProgress: false, orderAskedFor });
      return;
    }
    const answer = await query('list-order-status', { pagination }, { fetchPolicy: 'no-cache' });
    if (answer.error) {
      // The last answer holds.
      this.setState({ orderAskedFor });
      return;
    }
    const hasOrderInProgress = (answer.data.listOrder?.orders ?? []).some(
      ({ currentStatus, createdAt }) =>
        !ended.includes(currentStatus?.title ?? '') &&
        dayjs(clock.now()).diff(createdAt, 'day') <= ORDER_DAYS_LIMIT,
    );
    this.setState({ hasOrderInProgress, orderAskedFor });
  }

  /** An order of several sellers has none once it is under way: each part has its own. */
  getTagStatus(order: Order, state: OrderState = standingOf(order).state): StatusTag | undefined {
    const { childrenOrder, currentStatus, statusHistoryV2 } = order;
    const { paymentAccept, paymentExpired, cancelling } = Localized.strings.orderList.statusTag;
    switch (state) {
      case 'cancelled':
        return { color: 'danger', text: TimelineStatusToTagStatus(currentStatus.title) };
      case 'cancelling':
        return { color: 'info', text: cancelling };
      case 'expired':
        return { color: 'danger', text: paymentExpired };
      case 'unpaid':
        return { color: 'info', text: TimelineStatusToTagStatus(paymentAccept) };
      default: {
        if ((childrenOrder?.length ?? 0) > 1) return undefined;
        const title = statusHistoryV2?.find(({ isCurrentStatus }) => isCurrentStatus)?.title;
        return { color: 'success', text: TimelineStatusToTagStatus(title) };
      }
    }
  }

  TimelineStatusToTagStatus = TimelineStatusToTagStatus;
  getBannerImageStatus = getBannerImageStatus;

  async getCancelReasons(): Promise<CancelReason[]> {
    const token = Container.get(UserProvider).getToken();
    const answer = await query('reasons-cancel-order', { token }, { fetchPolicy: 'no-cache' });
    if (answer.error) throw genericError();
    return (answer.data.reasonsCancelOrder ?? []).map(({ id, name }) => ({ value: id, label: name }));
  }

  /** Rejects with a failure that is in doubt when nobody knows whether the order was cancelled, or for nobody. */
  async cancelOrder(cancelOrder: MutationVariables<'cancel-order'>['cancelOrder']): Promise<void> {
    const { numberOrder } = cancelOrder;
    const note = (cancellation?: Cancellation) => {
      const { [numberOrder]: _, ...others } = this.state.cancellations;
      this.setState({ cancellations: cancellation ? { ...others, [numberOrder]: cancellation } : others });
    };
    note('asked');
    try {
      const answer = await mutate(
        'cancel-order',
        { cancelOrder },
        {
          fetchPolicy: 'no-cache',
          onError(failure) {
            throw failure.isInDoubt || failure.isForNobody ? failure : genericError();
          },
          async whenLost(ask) {
            const { orderV2 } = await ask('order-v2', { orderIdString: numberOrder });
            return orderV2?.currentStatus.isCanceled ? { cancelOrder: { statusCode: DONE } } : undefined;
          },
        },
      );
      if (answer?.cancelOrder?.statusCode !== DONE) throw genericError();
      note('made');
    } catch (error) {
      note();
      throw error;
    }
  }

  /** Where the carrier shows how far a parcel has come. */
  getUrlTrackOrder(zipCode: string, orderNumber: string): string {
    const site = Container.get(EnvironmentService).getString('CARRIER_SITE_URL');
    return `${site}/rastreio?cep=${zipCode}&pedido=${orderNumber}`;
  }

  analyticsTrackOrderTimelineButton(): void {
    orderDetailEvents.parcelFollowed();
  }
}
