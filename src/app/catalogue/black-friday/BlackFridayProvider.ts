import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { isOn, remoteConfigDefaults } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import { LocalDataSource } from '~/app/core/storage';
import { BlackFridayService } from './BlackFridayService';

interface BlackFridayStatus {
  enable: boolean;
  /** In-store pick-up may take longer. */
  cerDelay: boolean;
  /** The weeks before the season. */
  heatBlackFriday: boolean;
  typeBlackFriday?: string;
}

/** The Black Friday season, which changes the look of the whole app. It is settled once, at start. */
export class BlackFridayProvider extends StateContainer<BlackFridayStatus> {
  state: BlackFridayStatus = {
    enable: remoteConfigDefaults.enable_black_friday,
    cerDelay: false,
    heatBlackFriday: remoteConfigDefaults.enable_esquenta_black_friday,
    typeBlackFriday: '',
  };

  constructor() {
    super();
    this.init().catch(captureException);
    this.handleBlackFridayChanges().catch(captureException);
  }

  enable = () => this.state.enable;
  typeBlackFriday = () => this.state.typeBlackFriday;

  init(): Promise<void> {
    return this.updateStatus({
      enable: isOn('enable_black_friday'),
      cerDelay: false,
      heatBlackFriday: isOn('enable_esquenta_black_friday'),
    });
  }

  /** Once the season's kind is known, it says more than the switch of the weeks before. */
  async handleBlackFridayChanges(): Promise<void> {
    const enable = isOn('enable_black_friday');
    const { type } = await Container.get(BlackFridayService).onBlackFridayChange();
    await this.updateStatus({ enable, cerDelay: false, heatBlackFriday: false, typeBlackFriday: type });
  }

  async updateStatus({
    enable,
    cerDelay,
    heatBlackFriday,
    typeBlackFriday,
  }: BlackFridayStatus): Promise<void> {
    const status = { enable, cerDelay, heatBlackFriday, typeBlackFriday };
    this.setState(status);
    await Container.get(LocalDataSource).set('black-friday-status', status);
  }
}
