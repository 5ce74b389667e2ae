export type { TypographyProps } from './createText';
export * from './headings';
export * from './productTexts';
export * from './roles';
export { styledText } from './styledText';
export * from './textCase';
export * from './texts';
