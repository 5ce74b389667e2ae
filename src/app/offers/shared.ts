/** What pages of other features build with; it loads with the first of them. */
export { zivoCardFactory } from './card/zivoCardFactory';
export { HomeLgpd, useConsents } from './home/HomeLgpd';
export { HomeZivo } from './home/HomeZivo';
