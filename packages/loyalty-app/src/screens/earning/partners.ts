import type { ConfigFeature } from '../../store/configFeature';

/** A partner as the lists have it */
export interface Partner {
  /** Its place in a list */
  id: string;
  /** The logo's key */
  name: string;
  title: string;
  /** What its page goes by */
  linkUrl: string;
}

interface PaidPartner extends Partner {
  /** Where else than at the till points are taken */
  isOnlineAvailable?: boolean;
  isLumiroAvailable?: boolean;
}

export interface RatedPartner extends Partner {
  /** "5 zolt" */
  zoltValueTitle: string;
  /** "a cada R$ 20" */
  zoltValueSubtitle: string;
  /** "Até 500 zolt por compra" */
  maxZoltPerPurchase?: string;
}

const titles = {
  'pomar-doce': 'Pomar Doce',
  ultri: 'Ultri',
  calmitov: 'Calmitov',
  'calmi-quor': 'Calmi Quor',
  casteli: 'Casteli',
  tellmark: 'Tellmark',
};

const perTwenty = { zoltValueTitle: '5 zolt', zoltValueSubtitle: 'a cada R$ 20' };
const perReal = { zoltValueTitle: '1 zolt', zoltValueSubtitle: 'a cada R$ 1' };
const perPoint = { zoltValueTitle: '1 zolt', zoltValueSubtitle: 'a cada 1 pto Bexo' };

const bexo = { name: 'bexo', title: 'Bexo', linkUrl: 'vunn-bexo' };

/** Who takes points at the till */
export const partnersPDV: PaidPartner[] = Object.entries(titles).map(([name, title], place) => ({
  id: String(place),
  name,
  title,
  linkUrl: name,
}));

const shops: RatedPartner[] = partnersPDV.map(partner => ({
  ...partner,
  ...(['casteli', 'tellmark'].includes(partner.name) ? perReal : perTwenty),
}));

/** Where purchases earn points, and the bank */
export const partnersJoin: RatedPartner[] = [...shops, { id: '6', ...bexo, ...perPoint }];

/** Who the programme belongs to */
export const partnersAbout: RatedPartner[] = shops.map(partner =>
  partner.name === 'tellmark' ? { ...partner, maxZoltPerPurchase: 'Até 500 zolt por compra' } : partner,
);

/** Joins the lists when its switch is on. */
export const partnerVloDetails: RatedPartner = {
  id: '6',
  name: 'vlo',
  title: 'Vlo',
  linkUrl: 'vlo',
  ...perReal,
};

/** The list, and the partner that has a switch of its own */
export const withVlo = <Item extends Partner>(
  partners: readonly Item[],
  features: Partial<ConfigFeature> | undefined,
  vlo: Item,
): Item[] => (features?.partnerVLO ? [...partners, vlo] : [...partners]);

export const updateAvailability = (
  partners: readonly PaidPartner[],
  isOnline?: boolean,
  takesLumiroAtPharmacies?: boolean,
  takesLumiroAtCasteli?: boolean,
): PaidPartner[] =>
  partners.map(partner => {
    switch (partner.name) {
      case 'pomar-doce':
      case 'ultri':
        return { ...partner, isOnlineAvailable: isOnline };
      case 'calmi-quor':
      case 'calmitov':
        return { ...partner, isLumiroAvailable: takesLumiroAtPharmacies };
      case 'casteli':
        return { ...partner, isLumiroAvailable: takesLumiroAtCasteli };
      default:
        return partner;
    }
  });

/** Who takes points at the till, and where else */
export const getAllPartnersPDV = (
  partners: readonly PaidPartner[],
  features: Partial<ConfigFeature> | undefined,
  vlo: PaidPartner,
): PaidPartner[] =>
  withVlo(
    updateAvailability(
      partners,
      features?.enabledQrbOnline,
      features?.enabledLumiroOnline,
      features?.enabledLumiroCasteli,
    ),
    features,
    vlo,
  );
