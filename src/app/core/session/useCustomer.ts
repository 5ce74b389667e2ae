import { useContainer } from '../StateContainer';
import type { User } from './types';
import { UserProvider } from './UserProvider';

/** Who is logged in: a customer, `null` for nobody, or `undefined` while that isn't known yet. */
export const useCustomer = (): User | null | undefined => useContainer(UserProvider, ({ user }) => user);
