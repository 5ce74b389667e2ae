import { View } from 'react-native';
import { later } from '~/app/components/later';
import { useCustomer } from '~/app/core/session';

const Programme = later(
  () => import('~/app/adherence/shared').then(module => module.ProgrammeSection),
  <View style={{ height: 406 }} />,
);
const Reminders = later(() => import('~/app/reminders/shared').then(module => module.HomeReminderSection));

/** What the customer takes. Its code comes when the section is near. */
export const MedicineSection = () =>
  useCustomer() && (
    <>
      <Programme />
      <Reminders />
    </>
  );
