/** What tells the brands apart. Every colour that carries text reaches 4.5:1 against its partner. */
export interface BrandPalette {
  brand100: string;
  brand200: string;
  brand500: string;
  brand900: string;
  /** Fill of the buttons that sell. */
  highlight100: string;
  highlight500: string;
  header: string;
  headerIcon: string;
  corners: { small: number; regular: number; medium: number; large: number; xLarge: number; xxLarge: number };
  text: 'Inter' | 'OpenSans' | 'RedHatDisplay';
}

export const commonPalette: BrandPalette = {
  brand100: '#ECEDF2',
  brand200: '#D5D7E0',
  brand500: '#4A4E63',
  brand900: '#2E3140',
  highlight100: '#ECEDF2',
  highlight500: '#4A4E63',
  header: '#FFFFFF',
  headerIcon: '#363844',
  corners: { small: 4, regular: 4, medium: 8, large: 12, xLarge: 16, xxLarge: 24 },
  text: 'OpenSans',
};

export const calmiquorPalette: BrandPalette = {
  brand100: '#E4F5F8',
  brand200: '#B5E1E8',
  brand500: '#008094',
  brand900: '#005766',
  highlight100: '#FCEEF1',
  highlight500: '#D8315A',
  header: '#E4F5F8',
  headerIcon: '#005766',
  corners: { small: 4, regular: 8, medium: 12, large: 16, xLarge: 24, xxLarge: 32 },
  text: 'RedHatDisplay',
};

export const calmitovPalette: BrandPalette = {
  brand100: '#FFEBED',
  brand200: '#FFC2C8',
  brand500: '#EB0017',
  brand900: '#A80010',
  highlight100: '#F5F6FF',
  highlight500: '#3853D8',
  header: '#FFFFFF',
  headerIcon: '#EB0017',
  corners: { small: 4, regular: 4, medium: 8, large: 8, xLarge: 12, xxLarge: 16 },
  text: 'Inter',
};

/** Greys and signal colours, the same for every brand. */
export const neutral = {
  white: '#FFFFFF',
  grey50: '#F4F4F6',
  grey100: '#ECEDF2',
  grey200: '#D5D7E0',
  grey400: '#9398AB',
  grey500: '#6D7188',
  grey700: '#4A4E63',
  grey900: '#363844',
  black: '#1E1F26',
};

export const signal = {
  positive100: '#E3F7EC',
  positive500: '#057D3B',
  positive900: '#04592A',
  negative100: '#FDECEA',
  negative500: '#C42318',
  warning100: '#FEF8EE',
  warning500: '#9A5B00',
  informative100: '#E8F1FD',
  informative500: '#1F62B8',
  subscription100: '#F4ECFE',
  subscription500: '#8D3FF9',
};
