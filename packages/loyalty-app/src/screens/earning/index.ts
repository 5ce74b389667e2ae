export { JoinZolt } from './JoinZolt';
export { JoinZoltFaq } from './JoinZoltFaq';
export { PartnerDetail } from './PartnerDetail';
