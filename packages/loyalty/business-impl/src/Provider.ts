import { AbstractDIProvider, Operations, type RegistrationName } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { HomeLoyaltyControllerImpl } from './controllers/HomeLoyaltyControllerImpl';
import {
  BannerControllerImpl,
  ContactLoyaltyControllerImpl,
  FaqControllerImpl,
  RegulationLoyaltyControllerImpl,
} from './controllers/informationControllers';
import {
  GetStatusFlagControllerImpl,
  OldRegisterControllerImpl,
  RegisterOneClickControllerImpl,
} from './controllers/joiningControllers';
import { LoyaltyTaggingControllerImpl } from './controllers/LoyaltyTaggingControllerImpl';
import { OneClickControllerImpl } from './controllers/OneClickControllerImpl';
import { AcceleratorsNavigationImpl, BannerNavigationImpl, EmbeddedNavigationImpl } from './navigations';
import { BalanceRepositoryImpl } from './repositories/BalanceRepositoryImpl';
import { OneClickRepositoryImpl, RegulationLoyaltyRepositoryImpl } from './repositories/documentRepositories';
import { GetStatusFlagRepositoryImpl } from './repositories/GetStatusFlagRepositoryImpl';
import {
  AcceleratorsRepositoryImpl,
  FaqRepositoryImpl,
  MissionRepositoryImpl,
} from './repositories/homeRepositories';
import {
  GetUserRepositoryImpl,
  OldRegisterRepositoryImpl,
  RegisterOneClickRepositoryImpl,
} from './repositories/joiningRepositories';
import { RegisterPopUpRepositoryImpl } from './repositories/RegisterPopUpRepositoryImpl';
import { BannerRepositoryImpl, ContactLoyaltyRepositoryImpl } from './repositories/settingRepositories';
import {
  CheckIsRegisteredUserRepositoryImpl,
  GetUserLoyaltyStatusRepositoryImpl,
} from './repositories/standingRepositories';

/** Registers the loyalty programme as the shop has it. */
export class Provider extends AbstractDIProvider {
  provide(): void {
    this.provideControllers();
    this.provideInteractors();
  }

  private readonly ask = <Name extends RegistrationName>(name: Name) => this.mapper.inject(name);

  private provideControllers(): void {
    const { ask, mapper } = this;
    const getHomeLoyaltyController = () =>
      new HomeLoyaltyControllerImpl(
        ask('Navigator'),
        ask('AcceleratorsRepository'),
        ask('UserRepository'),
        ask('BalanceRepository'),
        ask('Analytics'),
        ask('MissionsRepository'),
      );
    mapper
      .single(
        'FaqController',
        () => new FaqControllerImpl(ask('Navigator'), ask('FaqRepository'), ask('UserRepository')),
      )
      .single(
        'RegisterOneClickController',
        () =>
          new RegisterOneClickControllerImpl(
            ask('UserRepository'),
            ask('GetUserInfoRepository'),
            ask('RegisterOneClickRepository'),
            ask('Navigator'),
            ask('Analytics'),
          ),
      )
      .single(
        'GetStatusFlagController',
        () =>
          new GetStatusFlagControllerImpl(
            ask('UserRepository'),
            ask('GetStatusFlagRepository'),
            ask('Navigator'),
          ),
      )
      .single(
        'OneClickController',
        () =>
          new OneClickControllerImpl(
            ask('Navigator'),
            ask('UserRepository'),
            ask('GetUserInfoRepository'),
            ask('EmbeddedNavigation'),
            ask('OneClickRepository'),
            ask('Analytics'),
            ask('FeatureFlag'),
          ),
      )
      .single(
        'RegulationLoyaltyController',
        () => new RegulationLoyaltyControllerImpl(ask('RegulationLoyaltyRepository')),
      )
      .single(
        'OldRegisterController',
        () =>
          new OldRegisterControllerImpl(
            ask('OldRegisterRepository'),
            ask('UserRepository'),
            ask('EmbeddedNavigation'),
            ask('Navigator'),
          ),
      )
      .single(
        'ContactLoyaltyController',
        () => new ContactLoyaltyControllerImpl(ask('ContactLoyaltyRepository'), ask('Navigator')),
      )
      .single('BannerController', () => new BannerControllerImpl(ask('BannerRepository')))
      .single('EmbeddedNavigation', () => new EmbeddedNavigationImpl(ask('Logger')))
      .single('AcceleratorsNavigation', () => new AcceleratorsNavigationImpl(ask('Logger')))
      .single('BalanceController', getHomeLoyaltyController)
      .single('MissionsController', getHomeLoyaltyController)
      .single('AcceleratorsController', getHomeLoyaltyController)
      .single('HomeLoyaltyController', getHomeLoyaltyController)
      .single('MissionActiveController', getHomeLoyaltyController)
      .single('BannerNavigation', () => new BannerNavigationImpl(ask('Logger')))
      .single(
        'LoyaltyTaggingController',
        () =>
          new LoyaltyTaggingControllerImpl(
            ask('Analytics'),
            ask('UserRepository'),
            ask('GetStatusFlagRepository'),
          ),
      );
  }

  private provideInteractors(): void {
    const { ask, mapper } = this;
    const operations = new Operations(mapper, documents);
    const standing = () => [ask('UserRepository'), ask('GetStatusFlagRepository')] as const;
    mapper
      .single('FaqRepository', () => new FaqRepositoryImpl(operations))
      .single('GetUserInfoRepository', () => new GetUserRepositoryImpl(operations))
      .single('RegisterOneClickRepository', () => new RegisterOneClickRepositoryImpl(operations))
      .single('GetStatusFlagRepository', () => new GetStatusFlagRepositoryImpl(operations))
      .single('AcceleratorsRepository', () => new AcceleratorsRepositoryImpl(operations))
      .single(
        'RegulationLoyaltyRepository',
        () => new RegulationLoyaltyRepositoryImpl(ask('DocumentDatabase')),
      )
      .single('OldRegisterRepository', () => new OldRegisterRepositoryImpl(operations))
      .single('OneClickRepository', () => new OneClickRepositoryImpl(ask('DocumentDatabase')))
      .single('BalanceRepository', () => new BalanceRepositoryImpl(operations, ask('UserRepository')))
      .single('BannerRepository', () => new BannerRepositoryImpl(ask('FeatureFlag')))
      .single('MissionsRepository', () => new MissionRepositoryImpl(operations))
      .single(
        'ContactLoyaltyRepository',
        () => new ContactLoyaltyRepositoryImpl(ask('EnvironmentConfig').getFlagName().toUpperCase()),
      )
      .single(
        'RegisterPopUpRepository',
        () => new RegisterPopUpRepositoryImpl(...standing(), ask('CacheStore')),
      )
      .single('CheckIsRegisteredUserRepository', () => new CheckIsRegisteredUserRepositoryImpl(...standing()))
      .single('GetUserLoyaltyStatusRepository', () => new GetUserLoyaltyStatusRepositoryImpl(...standing()));
  }
}
