import { ThemeFlavor } from '../theme/ThemeFlavor';
import { calmiquorStrings, calmitovStrings } from './brandStrings';
import { commonStrings, type Strings } from './commonStrings';
import { calmiquorHtmls, calmitovHtmls, commonHtmls, type Htmls } from './htmls';

/** The running brand's texts and help pages. Start-up chooses the brand once. */
export class Localized {
  static strings: Strings = commonStrings;
  static htmls: Htmls = commonHtmls;

  static setStrings(flavor?: string): void {
    Localized.strings = choose(flavor, commonStrings, calmiquorStrings, calmitovStrings);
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
