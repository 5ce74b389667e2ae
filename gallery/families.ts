/*
 * Gathers the example families of all the folders into one flat record, keyed by folder and
 * family.
 */
import type { ComponentType } from 'react';
import * as cart from './cart';
import * as catalogue from './catalogue';
import * as components from './components';
import * as designSystem from './design-system';
import * as loyalty from './loyalty';
import * as platform from './platform';
import * as product from './product';
import * as shell from './shell';
import * as stores from './stores';

/** Examples by title. A file of examples is a family; its folder's index lists it. */
export type Family = Record<string, ComponentType>;

/**
 * Turns the exports of a folder's index into entries: 'design-system' with its buttons gives
 * 'design-system/buttons'.
 */
const named = (prefix: string, families: Record<string, Family>) =>
  Object.entries(families).map(([name, family]) => [`${prefix}/${name}`, family] as const);

/**
 * A repeated key would silently replace the earlier entry, so the prefixes let two folders use the
 * same family name.
 */
export const families: Record<string, Family> = Object.fromEntries([
  ...named('cart', cart),
  ...named('catalogue', catalogue),
  ...named('components', components),
  ...named('design-system', designSystem),
  ...named('loyalty', loyalty),
  ...named('platform', platform),
  ...named('product', product),
  ...named('shell', shell),
  ...named('stores', stores),
]);
