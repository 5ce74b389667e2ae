/** Where a member stands, in the programme's own words. All but the first count as not active. */
export enum StatusCode {
  ACTIVE = 'ORA_MEM_STATUS_ACTIVE',
  PRE_CADASTRO = 'CUSTOM_MEM_STATUS_PRECADASTRO',
  PRE_FATURADO = 'CUSTOM_MEM_STATUS_PREFATURADO',
  CANCEL = 'ORA_MEM_STATUS_CANCEL',
  INACTIVE = 'ORA_MEM_STATUS_INACTIVE',
}

/** How far a request to join with one tap has come; `REGISTER` when there is none. */
export const ZoltOneClickType = { REGISTER: null, RECEIVED: 60, CONCLUDED: 61, ERROR: 62 } as const;
export type ZoltOneClickType = (typeof ZoltOneClickType)[keyof typeof ZoltOneClickType];

/** Keys of what the phone remembers of the programme. */
export const ZOLT_CONSTS = {
  COUNT_DAYS_POPUP_REGISTER: 'zolt-pop-up-register-last',
  COUNT_DAYS_TAG_NEW: 'zolt-tag-new-since',
} as const;

export const ZoltRemoteConfig = {
  /** The feature package leads into the programme. */
  MICRO_4X: 'enable_micro_4x_zolt',
} as const;
