import { type AssetTree, assetsOf } from '~/assets';
import { Container } from '../container';
import { APP_THEME } from '../theme';

/** The running brand's pictures. */
export const getAssets = (): AssetTree => assetsOf(Container.get(APP_THEME).theme);
