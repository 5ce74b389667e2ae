import type { Person } from '@zq-bc-healthhub/business-impl/contracts';

/** Who comes at one of the hours, as the form has it */
export interface TypedPerson extends Person {
  /** Stands for the whole booking. */
  responsible: boolean;
  hour: string;
  mainHour: string;
}
