export enum PriorityLevelEvent {
  LEVEL_1 = 'LEVEL_1',
  LEVEL_2 = 'LEVEL_2',
  LEVEL_3 = 'LEVEL_3',
  LEVEL_4 = 'LEVEL_4',
  LEVEL_5 = 'LEVEL_5',
  LEVEL_6 = 'LEVEL_6',
  LEVEL_ZOLT = 'LEVEL_ZOLT',
  LEVEL_BLACK_FRIDAY = 'LEVEL_BLACK_FRIDAY',
  LEVEL_SCHEDULING = 'LEVEL_SCHEDULING',
  LEVEL_COUPON = 'LEVEL_COUPON',
}

const passingLevels = new Set([
  PriorityLevelEvent.LEVEL_1,
  PriorityLevelEvent.LEVEL_2,
  PriorityLevelEvent.LEVEL_5,
  PriorityLevelEvent.LEVEL_ZOLT,
  PriorityLevelEvent.LEVEL_SCHEDULING,
  PriorityLevelEvent.LEVEL_COUPON,
]);

/** Whether events of this level are sent; those without a level are. */
export const isSent = (level?: PriorityLevelEvent): boolean => !level || passingLevels.has(level);
