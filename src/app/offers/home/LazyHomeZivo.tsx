import { later } from '~/app/components/later';

/** The home page's offers. Its start doesn't wait for their code. */
export const HomeZivo = later(() => import('./HomeZivo').then(module => module.HomeZivo));
