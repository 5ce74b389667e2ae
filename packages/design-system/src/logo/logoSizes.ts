/** Points, as text. */
export interface LogoBox {
  height: string;
  width: string;
}
export type LogoSize = 'small' | 'medium' | 'large';

/**
 * Heights are shared by all logos, so a map is told by its widths alone: sizes('86', '129',
 * '172').medium is 64 high and 129 wide.
 */
const sizes = (small: string, medium: string, large: string): Record<LogoSize, LogoBox> => ({
  small: { height: '48', width: small },
  medium: { height: '64', width: medium },
  large: { height: '80', width: large },
});

export const MAP_SIZE_CALMIQUOR = sizes('86', '129', '172');
/**
 * Has the heights of MAP_SIZE_CALMIQUOR but more width: 108 against 86 when small.
 */
export const MAP_SIZE_CALMIQUOR_REBRAND = sizes('108', '162', '216');
export const MAP_SIZE_QUOR = sizes('108', '162', '216');
export const MAP_SIZE_CALMITOV = sizes('128', '213', '298');
export const MAP_SIZE_MERFO = sizes('80', '134', '188');
