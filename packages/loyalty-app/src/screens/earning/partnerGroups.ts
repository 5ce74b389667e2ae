import { platform } from '../../platform';
import { partnersAbout, partnersJoin, type RatedPartner } from './partners';

/** Supermarkets and pharmacies */
export const PartnerApp = partnersAbout.slice(0, 4);
export const PartnerBigBrands = partnersAbout.slice(4);

/** The bank whose points can be transferred */
export const partnerBexo = { ...partnersJoin.at(-1), id: '1' } as RatedPartner;
export const partnersInfo = { BEXO: partnerBexo };

/** A shop on the web that a member reaches through the programme */
export interface OnlinePartnerBrand {
  id: string;
  name: string;
  logoUrl: string;
  /** Points for each real */
  currency: string;
  predominantColor: string;
  url: string;
  commissionGroup: string;
}

const onSite = (path: string) => platform().settings.ZOLT_CONTENT_URL + path;

const onlinePartnerBrands: readonly OnlinePartnerBrand[] = [
  {
    id: '10001',
    name: 'Vendro',
    get logoUrl() {
      return onSite('pictures/brands/Vendro.svg');
    },
    currency: '2',
    predominantColor: '#ffffff',
    get url() {
      return onSite('loyalty/partners/Vendro');
    },
    commissionGroup: '1',
  },
];

export default onlinePartnerBrands;
