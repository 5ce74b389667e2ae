import { chance } from '../data/chance.ts';

export interface Palette {
  light: string;
  base: string;
  dark: string;
}

/** A brand's articles share their colours. */
export function paletteOf(name: string): Palette {
  const hue = Math.floor(chance(name, 'hue') * 24) * 15;
  return { light: `hsl(${hue} 70% 91%)`, base: `hsl(${hue} 52% 52%)`, dark: `hsl(${hue} 55% 31%)` };
}

export const escapeText = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);
