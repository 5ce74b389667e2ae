import type { Normalizer } from '../contracts';

const clean = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[^\w\s]/g, '')
    .toLowerCase();

export class TextNormalizer implements Normalizer {
  analytics(text: string): string {
    return clean(text.trim().replaceAll(' ', '_'));
  }

  testID(text: string): string {
    return text.trim().split(' ').map(clean).slice(0, 3).join('_');
  }
}
