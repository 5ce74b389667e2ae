import type { Theme } from '@zq-bc/ports';
import { ThemeQuor } from './ThemeQuor';
import { ThemeTov } from './ThemeTov';

/** The packages' theme of each brand, under its name in capitals. */
export class ThemeFactory {
  private readonly themes = new Map<string, Theme>();

  constructor() {
    this.registerTheme('CALMIQUOR', new ThemeQuor());
    this.registerTheme('CALMITOV', new ThemeTov());
  }

  registerTheme(key: string, theme: Theme): void {
    this.themes.set(key, theme);
  }

  create(key: string): Theme | null {
    return this.themes.get(key) ?? null;
  }
}
