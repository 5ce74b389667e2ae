import type { Palette } from './palettes';

/** Names under which the assets make the font files known. */
const families = {
  Inter: { regular: 'Inter-Regular', medium: 'Inter-Medium', bold: 'Inter-Bold' },
  OpenSans: { regular: 'OpenSans-Regular', medium: 'OpenSans-SemiBold', bold: 'OpenSans-Bold' },
  RedHatDisplay: {
    regular: 'RedHatDisplay-Regular',
    medium: 'RedHatDisplay-Medium',
    bold: 'RedHatDisplay-Bold',
  },
};

export function createFontFamily(text: Palette['text']) {
  const primary = families[text];
  return {
    ...families,
    primary,
    secondary: { medium: primary.medium },
    chatbot: { regular: families.OpenSans.regular, bold: families.OpenSans.bold },
    zolt: { highlight: families.RedHatDisplay.medium },
    store: { accessory: primary, primary: families.Inter, secondary: families.OpenSans },
    benvira: { primary: families.Inter, secondary: families.OpenSans },
  };
}
