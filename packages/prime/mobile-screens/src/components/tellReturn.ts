import { addDays } from '@zq-bc/design-system';
import { calendarDayOf, formatDay } from '@zq-bc/ports';

/** From when somebody who has left can join again: the day after the one that was paid last. */
export const tellReturn = (endPlan?: string | null): string =>
  endPlan
    ? `Se quiser voltar, você pode assinar de novo a partir de ${formatDay(addDays(calendarDayOf(endPlan), 1))}.`
    : 'Quando quiser voltar, é só assinar de novo.';
