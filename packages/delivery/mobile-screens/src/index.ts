/*
 * Registers the two delivery sheets by route, exported component name and title. The screens
 * module is imported through a function, so it loads only when that is called.
 */
import { addScreens, type PackageMain } from '@zq-bc/ports';

const main: PackageMain = container =>
  addScreens(
    container,
    () => import('./screens'),
    [
      ['delivery/global-address-bottom-sheet', 'GlobalAddressSheet', 'Endereço de entrega'],
      ['delivery/select-zipcode-bottom-sheet', 'SelectZipCodeSheet', 'Consultar frete'],
    ],
    { isSheet: true },
  );

export default main;
