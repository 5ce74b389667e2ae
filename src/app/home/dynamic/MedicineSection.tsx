import { later } from '~/app/components/later';

const Programme = later(() => import('~/app/adherence/shared').then(module => module.ProgrammeSection));
const Reminders = later(() => import('~/app/reminders/shared').then(module => module.HomeReminderSection));

/** What the customer takes. Its code comes when the section is near. */
export const MedicineSection = () => (
  <>
    <Programme />
    <Reminders />
  </>
);
