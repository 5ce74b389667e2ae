import type { DIContainerImpl, RouteArguments, RouteName } from '@zq-bc/ports';
import type { Operations } from '../../endpoints.generated';
import { AddressCreationControllerImpl } from './AddressCreationControllerImpl';
import { AddressEditControllerImpl } from './AddressEditControllerImpl';
import { AddressesControllerImpl } from './AddressesControllerImpl';
import { AddressRepositoryImpl } from './AddressRepositoryImpl';
import { AddressSelectorControllerImpl } from './AddressSelectorControllerImpl';
import { CallbackNavigationStrategyImpl, formScreens } from './CallbackNavigationStrategyImpl';
import { DuplicatedAddressControllerImpl } from './DuplicatedAddressControllerImpl';
import { SearchByZipCodeControllerImpl } from './SearchByZipCodeControllerImpl';
import { ZipCodeRepositoryImpl } from './ZipCodeRepositoryImpl';

export function provideAddresses(mapper: DIContainerImpl, operations: Operations): void {
  const addresses = () => mapper.inject('AddressRepository');
  const zipCodes = () => mapper.inject('ZipCodeRepository');
  const strategy = () => mapper.inject('CallbackNavigationStrategy');
  const navigator = () => mapper.inject('Navigator');
  /** Whoever asked finds the first screen of the choice on top, however many followed it. */
  const choose = <Route extends RouteName>(
    route: Route,
    params: RouteArguments<Route>,
    callback: (addressId: string) => void,
  ) => {
    strategy().add((addressId, screen) => {
      if (navigator().endFlow(screen, [route, ...formScreens], route, ...params)) callback(addressId);
    });
    navigator().addToStack(route, ...params);
  };
  const addressBook = () => new AddressesControllerImpl(addresses(), navigator());

  mapper
    .single('AddressRepository', () => new AddressRepositoryImpl(operations, mapper.inject('CacheStore')))
    .single('ZipCodeRepository', () => new ZipCodeRepositoryImpl(operations))
    .single('CallbackNavigationStrategy', () => new CallbackNavigationStrategyImpl(navigator()))
    // Three names, so that each screen has a controller of its own.
    .single('AddressesController', addressBook)
    .single('AddressOptionsController', addressBook)
    .single('DefaultAddressController', addressBook)
    .single('AddressEditController', () => {
      return new AddressEditControllerImpl(addresses(), zipCodes(), navigator());
    })
    .single('SearchByZipCodeController', () => {
      return new SearchByZipCodeControllerImpl(zipCodes(), navigator(), addresses());
    })
    .single('AddressCreationController', () => {
      return new AddressCreationControllerImpl(zipCodes(), addresses(), strategy());
    })
    .single('AddressSelectorController', () => {
      return new AddressSelectorControllerImpl(addresses(), navigator(), strategy());
    })
    .single('DuplicatedAddressController', () => {
      return new DuplicatedAddressControllerImpl(navigator(), strategy());
    })
    .single('AddressesNavigation', () => ({
      navigate() {
        strategy().reset();
        navigator().addToStack('account/address/addresses-screen');
      },
    }))
    .single('AddressSelectionNavigation', () => ({
      navigate: (callback, selectedAddressId) =>
        choose('account/address/addresses-selection-screen', [{ selectedAddressId }], callback),
    }))
    .single('ZipCodeNavigationImpl', () => ({
      navigate: callback => choose('account/address/search-by-zip-code-screen', [], callback),
    }));
}
