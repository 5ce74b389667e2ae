import { brandOf, type DIContainerImpl, type RouteArguments, type RouteName } from '@zq-bc/ports';

const source = { event_source: 'sdk-firebase-migracao' };

/** Base of the club's controllers: each opens screens of the club and tells what happens on its own. */
export abstract class AbstractController {
  constructor(protected readonly container: DIContainerImpl) {}

  getProductName(): string {
    return brandOf(this.container.inject('EnvironmentConfig')) === 'Calmiquor'
      ? 'Clube Quor'
      : 'Clube Calmitov';
  }

  /** Whether a customer is logged in; anybody else is led to the home page. */
  async guard(): Promise<boolean> {
    const isLogged = await this.container.inject('UserRepository').isUserLoggedIn();
    if (!isLogged) await this.container.inject('HomeController').goToHome();
    return isLogged;
  }

  getModality(): string {
    return 'R$ 19,90/mês - Plano mensal';
  }

  async getUserName(): Promise<string> {
    return (await this.container.inject('UserRepository').getCurrentUser()).name;
  }

  protected open<Route extends RouteName>(route: Route, ...params: RouteArguments<Route>): void {
    this.container.inject('Navigator').navigate(route, ...params);
  }

  protected topKey(): string | undefined {
    return this.container.inject('Navigator').topKey();
  }

  /** Shows what came of a flow in place of its steps, the last of which leads nowhere any more. */
  protected end<Route extends RouteName>(
    asker: string | undefined,
    steps: readonly RouteName[],
    result: Route,
    ...params: RouteArguments<Route>
  ): void {
    this.container.inject('Navigator').endFlow(asker, steps, result, ...params);
  }

  protected tellView(screen: string): void {
    this.tell('screen_view', { screen_category: 'prime', screen_name: `/prime/${screen}` });
  }

  protected tellClick(content_id: string, content_name: string, screen?: string): void {
    this.tell('select_content', {
      content_type: 'botao',
      content_interaction_type: 'clique',
      content_squad: 'prime',
      content_id,
      content_name,
      ...(screen && { screen_name: `/prime/${screen}` }),
    });
  }

  protected tell(event: string, params: object): void {
    this.container
      .inject('Analytics')
      .logEvent(event, { ...source, ...params })
      .catch(error => this.container.inject('Logger').error('', error));
  }
}
