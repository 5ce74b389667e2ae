import { BRAND_TOKENS } from '@zq-bc/design-system';
import { PackageTheme } from './PackageTheme';

export class ThemeQuor extends PackageTheme {
  protected readonly brand = {
    'fontFamily.openSans': BRAND_TOKENS.fontFamilyGlobal,
    'colors.globalBrand100': '#E4F5F8',
    'colors.globalBrandHeader': '#E4F5F8',
    'colors.globalBrand300': '#5FB3C1',
    'colors.globalBrand500': '#00788B',
    'colors.globalBrandLightPure': '#B5E1E8',
    'colors.globalBrandLightest': '#F1FAFB',
    'colors.globalBrandPure': '#00788B',
    'colors.globalHighlight100': '#FCEEF1',
    'colors.globalHighlight500': '#CE2650',
    'colors.globalHighlightLightPure': '#F6C3CF',
  };
}
