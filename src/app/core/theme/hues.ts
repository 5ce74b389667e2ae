/** Colours that both brands share and the design system has no name for, by what wears them. */
export const hues = {
  // Texts
  ink: '#363844',
  softInk: '#494B5B',
  tabInk: '#333847',
  tileInk: '#181B25',
  noteInk: '#6D7188',
  sponsoredInk: '#5E6479',
  ruleInk: '#222222',
  ruleSoftInk: '#525252',
  ruleQuietInk: '#6E6E6E',

  // Grounds and lines
  quiet: '#F4F4F6',
  quietVeil: '#F4F4F6B4',
  pill: '#F9F9F9',
  note: '#EBF6FF',
  alert: '#E5F1FA',
  earnMore: '#E5F3FF',
  conditions: '#F8EAC4',
  offers: '#FFF7F8',
  discount: '#E3F7EC',
  healthCard: '#E5FFF7',
  companyCard: '#FFF5F6',
  laboratories: '#FFD9EC',
  line: '#EBEBEB',
  offersLine: '#CFD0D8',
  frame: '#CCCCCC',
  dashes: '#B5B6BE',
  dot: '#E7E8EB',
  waiting: '#E0E0E0',
  season: '#1E1F26',
  statusBar: '#1E1F26',

  // What stands out
  alarm: '#EB0017',
  alarmDark: '#D3000F',
  activeOffers: '#CE1340',
  laboratoryDiscount: '#AF1E3E',
  payrollDebit: '#D0007D',
  missingProducts: '#DFA100',
  rating: '#E6A21A',
  benefitActive: '#037236',
  benvira: '#1DC7AC',
  combo: '#0076D6',
  accelerator: '#0B6BCB',
  subscriptionTag: '#3A4CE0',
  heat: '#3BA4B7',
  cyberweek: '#BE7DFF',
  exclusiveDiscount: { from: '#5C1F99', middle: '#A3278F' },

  /** The loyalty programme's own. */
  zolt: {
    blue: '#149DE1',
    sky: '#C2EBFF',
    flag: ['#FC28A3', '#06D22C', '#8241C8', '#149DE1', '#FDCE2C'],
  },

  /** What dims or lightens a page beneath. */
  veil: {
    light: 'rgba(255, 255, 255, 0.6)',
    progress: '#FFFFFF55',
    line: 'rgba(0, 0, 0, 0.12)',
    row: 'rgba(118, 118, 128, 0.12)',
    package: '#40404040',
    half: 'rgba(0, 0, 0, 0.5)',
    document: 'rgba(0, 0, 0, 0.8)',
  },

  /** Of shadows, from the softest to the hardest. */
  shadow: {
    search: 'rgba(147, 152, 171, 0.093)',
    bar: 'rgba(54, 56, 68, 0.12)',
    foot: 'rgba(0, 0, 0, 0.12)',
    card: 'rgba(54, 56, 68, 0.16)',
    banner: 'rgba(0, 0, 0, 0.25)',
    map: 'rgba(0, 0, 0, 0.3)',
    calendar: 'rgba(189, 189, 189, 0.47)',
    step: 'rgba(0, 0, 0, 0.58)',
  },
};
