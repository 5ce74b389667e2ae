import { formatToThousand } from '../core/formats';
import { formatNumber } from './formatNumber';

/** What an exchange has cost: points, and the money that a card has paid. */
export const formatPaid = (points: number, cash = 0): string =>
  `${formatToThousand(points)} zolt${cash > 0 ? ` + ${formatNumber(cash)}` : ''}`;
