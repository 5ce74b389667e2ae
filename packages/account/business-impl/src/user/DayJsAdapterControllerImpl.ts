import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';
import type { DayJsAdapterController } from '../../contracts';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

export class DayJsAdapterControllerImpl implements DayJsAdapterController {
  private readonly moment: dayjs.Dayjs;

  constructor(value?: string | Date | dayjs.Dayjs, pattern?: string) {
    this.moment = dayjs(value, pattern);
  }

  static now(): DayJsAdapterControllerImpl {
    return new DayJsAdapterControllerImpl();
  }

  in(value: string, pattern: string): DayJsAdapterControllerImpl {
    return new DayJsAdapterControllerImpl(value, pattern);
  }

  isValid(): boolean {
    return this.moment.isValid();
  }

  format(pattern = 'DD/MM/YYYY'): string {
    return this.moment.format(pattern);
  }

  toISOString(): string {
    return this.moment.toISOString();
  }

  /** The current moment in UTC, whatever moment this one holds. */
  utc(): DayJsAdapterControllerImpl {
    return new DayJsAdapterControllerImpl(dayjs.utc());
  }
}
