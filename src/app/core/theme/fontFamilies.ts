import { fontStack } from '@zq-bc/design-system';
import type { Palette } from './palettes';

/** Each weight is a font of its own, under the name that the assets give its file. */
const family = (name: string, medium = 'Medium') => ({
  regular: fontStack(`${name}-Regular`),
  medium: fontStack(`${name}-${medium}`),
  bold: fontStack(`${name}-Bold`),
});

const families = {
  Inter: family('Inter'),
  OpenSans: family('OpenSans', 'SemiBold'),
  RedHatDisplay: family('RedHatDisplay'),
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
