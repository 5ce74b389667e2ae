export type { TypographyProps } from './createText';
export * from './headings';
export * from './productTexts';
export * from './roles';
export * from './textCase';
export * from './texts';
