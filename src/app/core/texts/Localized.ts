import { ThemeFlavor } from '../theme/ThemeFlavor';
import { calmiquorHtmls, calmitovHtmls, commonHtmls, type Htmls } from './htmls';
import { calmiquorStrings, calmitovStrings, type Strings } from './strings';

/** The running brand's texts and help pages. Start-up chooses the brand once. */
export class Localized {
  static strings: Strings = calmiquorStrings;
  static htmls: Htmls = commonHtmls;

  static setStrings(flavor?: string): void {
    Localized.strings = choose(flavor, calmiquorStrings, calmiquorStrings, calmitovStrings);
  }

  static setHtmls(flavor?: string): void {
    Localized.htmls = choose(flavor, commonHtmls, calmiquorHtmls, calmitovHtmls);
  }
}

function choose<T>(flavor: string | undefined, common: T, calmiquor: T, calmitov: T): T {
  if (flavor === ThemeFlavor.CALMIQUOR) return calmiquor;
  if (flavor === ThemeFlavor.CALMITOV) return calmitov;
  return common;
}
