export enum ThemeFlavor {
  COMMON = 'common',
  CALMIQUOR = 'calmiquor',
  CALMITOV = 'calmitov',
}
