/*
 * Ties the style factory to `Theme`, so style functions see its tokens typed.
 */
import { createStyled } from '../styling/createStyled';
import type { Theme } from './getTheme';

export const styled = createStyled<Theme>();
