import type { ScheduleService } from '../state/records';

/** The types of services in the order in which the dashboard offers them. */
const offeredTypes = ['covid_test', 'vacine', 'rapid_test', 'service', 'combo'] as const;

export type OfferedType = (typeof offeredTypes)[number];

/** Some services come without what their card would show. */
const isComplete = ({ serviceDetails }: ScheduleService) =>
  Boolean(serviceDetails?.tags) && serviceDetails?.code !== '' && serviceDetails?.name !== '';

/** The services by their type. A type of which there are none has no list. */
export function parseDataToScheduleCard(
  services: readonly ScheduleService[] = [],
): [type: OfferedType, services: ScheduleService[] | undefined][] {
  return offeredTypes.map(type => {
    const ofType = services.filter(service => service.type === type);
    return [type, ofType.length > 0 ? ofType.filter(isComplete) : undefined];
  });
}
