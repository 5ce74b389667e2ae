type Step = 100 | 200 | 300 | 400 | 500 | 700 | 900;

/** The values that package screens read from the brand's theme. */
export type ThemePath =
  /** The brand's own face, whatever it is. */
  | 'fontFamily.openSans'
  | `colors.globalBackground${Exclude<Step, 400> | 'Black' | 'White'}`
  | `colors.globalBrand${100 | 300 | 500 | 'Header' | 'LightPure' | 'Lightest' | 'Pure'}`
  | `colors.globalContent${Exclude<Step, 100 | 200> | 'White'}`
  | `colors.globalFeedback${'Negative500' | 'NegativeAlternative500' | 'NegativePure' | 'Positive500'}`
  | `colors.globalHighlight${100 | 500 | 'LightPure'}`
  | `colors.globalInformative${100 | 500 | 900 | 'Lightest'}`
  | `colors.globalNeutral${'Black' | 'Dark' | 'Lightest' | 'Medium' | 'White'}`
  | `colors.globalPositive${'Lightest' | 'Pure'}`
  | `colors.${'globalTagAlternative' | 'globalCategoryBlue700' | 'NegativePure' | 'blackFriday'}`;

/** The brand's colours and fonts. */
export interface Theme {
  get(path: ThemePath): string;
}
