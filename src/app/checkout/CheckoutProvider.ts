import { Container } from '~/app/core/container';
import { EnvironmentService, FirestoreService } from '~/app/core/environment';
import { captureException } from '~/app/core/logging';
import { isOn, remoteConfigDefaults } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import { text } from '~/platform/readers';

const switches = {
  isShowBuyAndPickUpStoresWithoutStock: 'show_nearest_branchs_without_stock',
  isToggleBottomsheetCheckoutEnable: 'bottomsheet_checkout_enable',
  isNewApplyCoupomFluxOnCheckout: 'new_apply_coupom_flux_on_checkout',
  enableCheckoutAddressEdit: 'enable_checkout_address_edit',
  isEnableCardOrder3p: 'enable_card_order_3p',
  isPrioritizePix: 'prioritize_pix',
} as const;

type Switch = keyof typeof switches;
type Switches = Record<Switch, boolean>;

const readSwitches = (read: (key: (typeof switches)[Switch]) => boolean) =>
  Object.fromEntries(Object.entries(switches).map(([field, key]) => [field, read(key)])) as Switches;

interface CheckoutState extends Switches {
  /** Stands beside the instant payment, while that comes first. */
  pixInfoMessage: string;
}

/** What remote settings say about the checkout. */
export class CheckoutProvider extends StateContainer<CheckoutState> {
  state: CheckoutState = { ...readSwitches(key => remoteConfigDefaults[key]), pixInfoMessage: '' };
  private readonly document = Container.get(EnvironmentService).remoteDocument;

  private running?: Promise<void>;

  constructor() {
    super();
    void this.refresh();
  }

  /** Reads the settings again, once for all who ask at the same time. A notice that can't be had is none. */
  refresh(): Promise<void> {
    this.running ??= this.read().finally(() => {
      this.running = undefined;
    });
    return this.running;
  }

  private async read(): Promise<void> {
    const values = readSwitches(isOn);
    const notice = await Container.get(FirestoreService)
      .get('pix-payment-descriptions', this.document)
      .catch(captureException);
    this.setState({ ...values, pixInfoMessage: notice?.get('prioritize_pix_info_message', text) ?? '' });
  }
}
