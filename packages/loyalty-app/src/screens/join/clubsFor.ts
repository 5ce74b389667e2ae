import type { Club } from '../../content/regulations';
import { partnerInitials } from '../../core/settings';

interface ClubEntry {
  title: string;
  /** Whether it is that of the app around */
  selected: boolean;
  partner: Club;
}

const titles: Record<Club, string> = {
  KX: 'Clube Ultri',
  WQ: 'Pomar Doce Mais',
  CT: 'Calmitov & você',
  QU: 'Sua CalmiQuor',
};

const order: Record<string, Club[] | undefined> = {
  kx: ['KX', 'WQ', 'CT', 'QU'],
  wq: ['WQ', 'KX', 'CT', 'QU'],
  qu: ['QU', 'CT', 'WQ', 'KX'],
  ct: ['CT', 'QU', 'WQ', 'KX'],
  zl: ['CT', 'QU', 'WQ', 'KX'],
};

/** The partners' clubs, that of the app around first */
export const clubsFor = (partner: string): ClubEntry[] =>
  (order[partner.toLowerCase()] ?? []).map((club, index) => ({
    title: titles[club],
    selected: index === 0 && partner !== partnerInitials.ZOLT,
    partner: club,
  }));
