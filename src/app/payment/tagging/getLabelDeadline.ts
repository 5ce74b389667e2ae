const units = [
  [/minuto/, ' minuto'],
  [/hora/, ' hora'],
  [/dia/, ' dia'],
] as const;

interface Deadline {
  deadline: number | string;
  /** Only says what the deadline counts. */
  label?: string | null;
}

/** "2 dias"; nothing when the label names no unit. */
export function getLabelDeadline({ deadline, label }: Deadline): string | null {
  const unit = units.find(([name]) => label && name.test(label))?.[1];
  return unit ? `${deadline}${unit}${Number(deadline) > 1 ? 's' : ''}` : null;
}
