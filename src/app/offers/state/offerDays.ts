import { daysLeft, hasEnded as isOver, toLastDay } from '@zq-bc-offer/business-impl/contracts';

/** Whether an offer's last day is over. */
export const hasEnded = ({ endDate }: { endDate?: string | null } = {}) => isOver(toLastDay(endDate));

/** Days from today to a day written "DD/MM/YYYY": 0 is today, 1 tomorrow. */
export const daysUntil = (date?: string | null) => daysLeft(toLastDay(date));
