export { HomeTabs } from './HomeTabs';
