/** The place of a slot, which the last part of its path tells. */
export const slotPosition = (slot: string): number => Number(slot.split('/').at(-1)?.replace(/\D/g, '') ?? 0);
