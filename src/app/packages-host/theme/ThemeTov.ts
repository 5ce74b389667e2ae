import { CALMITOV_TOKENS } from '@zq-bc/design-system';
import { PackageTheme } from './PackageTheme';

export class ThemeTov extends PackageTheme {
  protected readonly brand = {
    'fontFamily.openSans': CALMITOV_TOKENS.fontFamilyGlobal,
    'colors.globalBrand100': '#FDE9EA',
    'colors.globalBrandHeader': '#FFFFFF',
    'colors.globalBrand300': '#F2808B',
    'colors.globalBrand500': '#CE0016',
    'colors.globalBrandLightPure': '#FFC2C8',
    'colors.globalBrandLightest': '#FEF5F6',
    'colors.globalBrandPure': '#CE0016',
    'colors.globalHighlight100': '#F5F6FF',
    'colors.globalHighlight500': '#3853D8',
    'colors.globalHighlightLightPure': '#C4CCF7',
  };
}
