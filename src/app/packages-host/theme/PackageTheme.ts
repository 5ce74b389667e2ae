import type { Theme, ThemePath } from '@zq-bc/ports';

/** What each brand brings of its own. */
type BrandValues = Pick<
  Record<ThemePath, string>,
  Extract<ThemePath, `colors.global${'Brand' | 'Highlight'}${string}` | 'fontFamily.openSans'>
>;

const shared: Omit<Record<ThemePath, string>, keyof BrandValues> = {
  'colors.globalBackground100': '#F7F7F9',
  'colors.globalBackground200': '#EDEEF2',
  'colors.globalBackground300': '#D5D7E0',
  'colors.globalBackground500': '#71768E',
  'colors.globalBackground700': '#4E5161',
  'colors.globalBackground900': '#2C2E38',
  'colors.globalBackgroundBlack': '#1B1B1C',
  'colors.globalBackgroundWhite': '#FFFFFF',

  'colors.globalContent300': '#CFD0D8',
  'colors.globalContent400': '#9398AB',
  'colors.globalContent500': '#6A7086',
  'colors.globalContent700': '#4E5161',
  'colors.globalContent900': '#2C2E38',
  'colors.globalContentWhite': '#FFFFFF',

  'colors.globalFeedbackNegative500': '#B00020',
  'colors.globalFeedbackNegativeAlternative500': '#C2185B',
  'colors.globalFeedbackNegativePure': '#C42318',
  'colors.globalFeedbackPositive500': '#057D3B',
  'colors.NegativePure': '#C42318',

  'colors.globalInformative100': '#E8F3FC',
  'colors.globalInformative500': '#0B66B0',
  'colors.globalInformative900': '#083D73',
  'colors.globalInformativeLightest': '#F3F9FE',

  'colors.globalNeutralBlack': '#1B1B1C',
  'colors.globalNeutralDark': '#4E5161',
  'colors.globalNeutralLightest': '#EDEEF2',
  'colors.globalNeutralMedium': '#71768E',
  'colors.globalNeutralWhite': '#FFFFFF',

  'colors.globalPositiveLightest': '#E6F4EB',
  'colors.globalPositivePure': '#138647',

  'colors.globalTagAlternative': '#631BB6',
  'colors.globalCategoryBlue700': '#0B4F8A',
  'colors.blackFriday': '#FFD100',
};

/** A brand's colours and fonts for the package screens. */
export abstract class PackageTheme implements Theme {
  protected abstract readonly brand: BrandValues;

  get(path: ThemePath): string {
    return { ...shared, ...this.brand }[path];
  }
}
