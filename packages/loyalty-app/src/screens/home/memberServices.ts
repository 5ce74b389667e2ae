import { service as homeServices, type MenuEntry } from './service';

/** What is the member's own among the services of the home, by rule; some have another number here. */
const numbers: Record<string, number | undefined> = {
  MenuMyVouchersEnabled: 3,
  MenuP2PEnabled: 4,
  MenuTransfVunnEnabled: 5,
  MenuRequestVoucherEnabled: 6,
  MGMEnabled: 7,
};

export const service: readonly MenuEntry[] = homeServices.flatMap(
  ({ name, icon, title, color, navigateTo, notLoggedDisabled, partner, imageLink }) => {
    const Id = numbers[name];
    return Id ? [{ Id, name, icon, title, color, navigateTo, notLoggedDisabled, partner, imageLink }] : [];
  },
);

export default service;
