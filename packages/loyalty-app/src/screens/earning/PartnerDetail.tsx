import type { ScreenProps } from '../../routes/family';
import { PartnerDetailPage } from './PartnerDetailPage';
import { PartnerDetailVQ } from './PartnerDetailVQ';
import { partnersInfo } from './partnerGroups';

/** What a partner's page needs of its record; lists and links bring more. */
export interface ShownPartner {
  title: string;
  linkUrl?: string;
}

/** How to earn points with a partner. Links name none: they mean the bank. */
export function PartnerDetail({ route }: ScreenProps<{ partner?: ShownPartner } | undefined>) {
  const partner = route.params?.partner ?? partnersInfo.BEXO;
  return partner.linkUrl === 'vlo' ? <PartnerDetailVQ /> : <PartnerDetailPage partner={partner} />;
}
