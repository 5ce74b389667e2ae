interface SentPlan {
  type: string;
  schedule_times_info: readonly { time: string; dose: string | number }[];
}

/** Its doses in order, however they are written. */
export const toText = ({ type, schedule_times_info: times }: SentPlan): string =>
  [type, ...times.map(({ time, dose }) => `${time.slice(0, 'HH:mm'.length)} ${Number(dose)}`).sort()].join();

/** Whether a stored reminder is the one that was sent, and not an earlier one or another phone's. */
export const isSamePlan = (stored: SentPlan, sent: SentPlan): boolean => toText(stored) === toText(sent);
