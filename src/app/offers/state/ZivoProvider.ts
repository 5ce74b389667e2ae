import { activatedOf } from '@zq-bc-offer/business-impl/contracts';
import { BoilerplateFlagProvider } from '~/app/core/BoilerplateFlagProvider';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { mutate } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { LiveQuery } from '~/app/core/query';
import { PriceProvider } from '~/app/core/region';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { type FormattedZivoSection, formatSections, type Zivo, type ZivoSection } from './offerSections';

interface ZivoState {
  fetch: { loading: boolean; error?: unknown };
  /** As the back end sent them, with what was activated since. */
  zivoSections: readonly ZivoSection[];
  /** As the offers page lists them. */
  zivoSectionsFormated: readonly FormattedZivoSection[];
  activatedZivo: readonly Zivo[];
  /** The customer allows the use of their data for offers. */
  agreement: boolean;
}

const toLists = (zivoSections: readonly ZivoSection[]) => ({
  zivoSections,
  zivoSectionsFormated: formatSections(zivoSections),
  activatedZivo: activatedOf(zivoSections.flatMap(({ zivoList }) => zivoList)),
  agreement: Boolean(zivoSections[0]?.agreement),
});

const withActivated = (sections: readonly ZivoSection[], codes: ReadonlySet<string>): ZivoSection[] =>
  sections.map(section => ({
    ...section,
    zivoList: section.zivoList.map(zivo =>
      zivo.code && codes.has(zivo.code) ? { ...zivo, isActivated: true } : zivo,
    ),
  }));

/** The offers that the back end has chosen for whoever uses the app, and which of them are activated. */
export class ZivoProvider extends CustomerContainer<ZivoState> {
  state: ZivoState = {
    fetch: { loading: false },
    zivoSections: [],
    zivoSectionsFormated: [],
    activatedZivo: [],
    agreement: false,
  };
  private readonly session = Container.get(UserProvider);
  /** Some offers name a price. The others look the same, so nothing has to show that they load. */
  private readonly question = new LiveQuery('list-zivo', {
    fetchPolicy: 'no-cache',
    renew: () => this.refresh(),
  });
  /** What was activated after the last question went out: its answer may not know. */
  private activatedSince = new Set<string>();
  private due?: Promise<void>;

  constructor() {
    super();
    const load = () => void this.fetch().catch(captureException);
    this.session.onLogin(load);
    this.session.onLogout(load);
    load();
  }

  /** A failed load keeps the offers that are there. */
  fetch = async (): Promise<void> => {
    this.setState({ fetch: { loading: true } });
    await this.ask();
  };

  /** Looks for changes, while the offers that are there can be used. */
  refresh = (): void => void this.ask().catch(captureException);

  /** One question for all who ask while customer and region are still being found. */
  private ask(): Promise<void> {
    if (this.due) return this.due;
    const activated = new Set<string>();
    this.activatedSince = activated;
    this.due = Promise.all([this.session.restored, Container.get(PriceProvider).whenSettled()]).then(() => {
      this.due = undefined;
      return this.load(activated);
    });
    return this.due;
  }

  private async load(activated: Set<string>): Promise<void> {
    const answer = await this.question.ask(() => ({ vucCode: this.session.getVucCode() }));
    if (!answer) return;
    if (answer.error) {
      // Who didn't wait for others goes on with those that are there.
      if (this.state.fetch.loading) this.setState({ fetch: { loading: false, error: answer.error } });
      return;
    }
    const sections = (answer.data.zivoSections ?? []).map(section => ({
      ...section,
      zivoList: section.zivoList ?? [],
    }));
    this.setState({ ...toLists(withActivated(sections, activated)), fetch: { loading: false } });
  }

  override reset(): void {
    this.question.reset();
    this.resetState();
  }

  /** Marks an offer as activated wherever it stands. Prices in the cart may follow from it. */
  updateZivoLists = ({ activateZivo: { code } }: { activateZivo: { code: string } }): void => {
    this.activatedSince.add(code);
    this.setState(({ zivoSections }) => toLists(withActivated(zivoSections, new Set([code]))));
    Container.get(CartProvider).refresh();
  };

  getByCode = (code: string): Zivo | undefined =>
    this.state.zivoSections.flatMap(({ zivoList }) => zivoList).find(zivo => zivo.code === code);

  /** Whether the offers package's screens take the place of the host's. */
  isMicroEnabled = async (): Promise<boolean> =>
    Container.get(BoilerplateFlagProvider).isEnabled && isOn('enable_micro_offer');

  /** Has the back end choose anew, and shows what it chose, as after a change of the customer's consent. */
  renew = async (): Promise<void> => {
    this.setState({ fetch: { loading: true } });
    await this.cleanZivoCacheMutation();
    await this.fetch();
  };

  async cleanZivoCacheMutation(): Promise<void> {
    await mutate('clean-zivo-cache');
  }
}
