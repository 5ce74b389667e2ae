export { JoinAllPartners } from './JoinAllPartners';
export { JoinPartner } from './JoinPartner';
export { JoinRedirect } from './JoinRedirect';
export { MGM } from './MGM';
export { PDV } from './PDV';
