export { AccountFormShimmer } from './profile/AccountFormShimmer';
