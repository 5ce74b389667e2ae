import type { ScheduleSlot } from '../../state/records';
import type { SchedulePerson } from './ScheduleUserFormParams';

/** Gives people whose booking was refused an hour again: the one that they had, or else one that is left. */
export function placePeople(
  people: readonly SchedulePerson[],
  slots: readonly ScheduleSlot[],
): readonly SchedulePerson[] {
  const isKept = ({ hour }: SchedulePerson) => slots.some(slot => slot.hour === hour);
  const free = slots.filter(({ hour }) => !people.some(person => person.hour === hour));
  return people.flatMap(person => {
    if (isKept(person)) return person;
    const slot = free.shift();
    return slot ? { ...person, hour: slot.hour, mainHour: slot.mainHour } : [];
  });
}
