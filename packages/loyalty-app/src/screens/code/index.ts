export { Mfa } from './Mfa';
export { ResendCode } from './ResendCode';
