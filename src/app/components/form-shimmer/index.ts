export { FormShimmer } from './FormShimmer';
