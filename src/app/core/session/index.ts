export { AsyncStorageProvider } from './AsyncStorageProvider';
export { AuthProvider } from './AuthProvider';
export { getBenefitCartToken, provideBenefitCartToken } from './benefitCartToken';
export { resetWithCustomer } from './sessionResets';
export {
  LOCAL_STORAGE_EXPIRATION_TIMESTAMP,
  LOCAL_STORAGE_TOKEN_DATA,
  LOCAL_STORAGE_USER_DATA,
  LOCAL_STORAGE_USER_DEFAULT_ADDRESS,
} from './storedSession';
export type { Address, TokenData, User } from './types';
export { UserProvider } from './UserProvider';
export { clear, setLastTime, shouldGetUser } from './userRefreshTimer';
