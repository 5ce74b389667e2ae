import { ZoltThemeDefault } from '../kit/ZoltThemeDefault';

const { status, greys } = ZoltThemeDefault.colorsZolt;

/** How an exchange's or a voucher's status line looks: an icon of the kit, and two colours. */
export interface StatusLook {
  icon: 'check-circle' | 'store' | 'calendar-times' | 'ban' | 'clock';
  iconColor: string;
  textColor: string;
}

const done: StatusLook = { icon: 'check-circle', iconColor: status.success, textColor: status.successDark };
const cancelled: StatusLook = { icon: 'ban', iconColor: status.error, textColor: status.errorDark };
const grey = (icon: StatusLook['icon']): StatusLook => ({
  icon,
  iconColor: greys.grey8,
  textColor: greys.grey8,
});
const waiting = grey('clock');

const orders: Readonly<Record<string, StatusLook | undefined>> = {
  SUBMITTED: done,
  PAYMENT_APPROVED: done,
  SELLER_APPROVED: done,
  DELIVERY_IN_PROGRESS: done,
  COMPLETED_SHIPMENT: grey('store'),
  CANCELLED_PAYMENT: cancelled,
  CANCELLED_SUBORDER_MANUAL: cancelled,
  CANCELLED_SUBORDER_SELLER: cancelled,
  CANCELLED_ANTI_FRAUD: cancelled,
  EXPIRED_VOUCHER: cancelled,
  CANCELLED_SELLER: cancelled,
  // As an earlier version of the programme writes it.
  CANCELLED_SELLERC: cancelled,
  CANCELLED_SUBORDER_CLIENT: cancelled,
};

const vouchers: Readonly<Record<string, StatusLook | undefined>> = {
  ORA_VOUC_STATUS_AVLBL: done,
  ORA_VOUC_STATUS_USED: grey('store'),
  ORA_VOUC_STATUS_EXPR: grey('calendar-times'),
  ORA_VOUC_STATUS_CANC: cancelled,
};

export const getProductDetailStatus = (code: string): StatusLook => orders[code] ?? waiting;
export const getProductDetailStatusNotCart = (code: string): StatusLook => vouchers[code] ?? waiting;
