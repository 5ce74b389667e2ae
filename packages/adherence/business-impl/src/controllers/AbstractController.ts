import { type DIContainerImpl, type RouteArguments, type RouteName, StateController } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';

/** What flows leave behind once they have led home. */
const steps: RouteName[] = [
  'adherence/onboarding-information',
  'adherence/oneclick-zolt',
  'adherence/treatment-register',
  'adherence/treatment-register-motive',
  'adherence/medication-register',
  'adherence/register-reminder',
  'adherence/reminder-register-details',
  'adherence/edit-reminder',
  'adherence/change-treatment-reason',
  'adherence/treatment-detail',
  'adherence/otp-support',
];

/** Base of the programme's controllers. */
export abstract class AbstractController<State extends object = object> extends StateController<State> {
  constructor(
    protected readonly container: DIContainerImpl,
    private readonly blank = {} as State,
  ) {
    super(blank);
  }

  /** Whether somebody is logged in. Others are sent to the app's home. */
  protected async guard(): Promise<boolean> {
    if (await this.container.inject('UserRepository').isUserLoggedIn()) return true;
    await this.container.inject('HomeController').goToHome();
    return false;
  }

  protected getUser(): Promise<User> {
    return this.container.inject('UserRepository').getCurrentUser();
  }

  protected open<Route extends RouteName>(route: Route, ...params: RouteArguments<Route>): void {
    this.container.inject('Navigator').navigate(route, ...params);
  }

  /** The steps give way to the programme's home, up to the screen that asked. Whoever has left that one stays where they are. */
  protected returnHome(screen = this.container.inject('Navigator').topKey()): void {
    this.container.inject('Navigator').endFlow(screen, steps, 'adherence/home-adherence');
  }

  /** Tells a whole new state: what isn't named is as at the start. */
  protected show(state: Partial<State>): void {
    this.setState({ ...this.blank, ...state });
  }
}

/** Base of those that only customers of the programme use. */
export abstract class AbstractTreatmentController<
  State extends object = object,
> extends AbstractController<State> {
  /** Also whether the customer takes part, as the back end has it. Others get to read about the programme. */
  protected override async guard(): Promise<boolean> {
    const isAwaited = this.watchAskers();
    if (!(await super.guard())) return false;
    if (await this.container.inject('OptinRepository').isUserRegistered(await this.getUser())) return true;
    if (isAwaited()) this.open('adherence/onboarding-information');
    return false;
  }
}
