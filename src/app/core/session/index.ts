export { AsyncStorageProvider } from './AsyncStorageProvider';
export { AuthProvider } from './AuthProvider';
export { afterLogin } from './afterLogin';
export { getBenefitCartToken, provideBenefitCartToken } from './benefitCartToken';
export { endWithNewPassword } from './endWithNewPassword';
export { onOtherCustomer } from './onOtherCustomer';
export { isLoginOpen, openLogin } from './openLogin';
export { readCorrected } from './readCorrected';
export { checkAddressIsFree, checkCardIsFree } from './stillNeeded';
export {
  LOCAL_STORAGE_EXPIRATION_TIMESTAMP,
  LOCAL_STORAGE_TOKEN_DATA,
  LOCAL_STORAGE_USER_DATA,
  LOCAL_STORAGE_USER_DEFAULT_ADDRESS,
} from './storedSession';
export { tellExpiredSession } from './tellExpiredSession';
export type { Address, TokenData, User } from './types';
export { UserProvider } from './UserProvider';
export { useCustomer } from './useCustomer';
export { clear, setLastTime, shouldGetUser } from './userRefreshTimer';
