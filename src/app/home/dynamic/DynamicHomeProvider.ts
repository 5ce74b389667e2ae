import { MaxymiserProvider } from '~/app/core/ab-content';
import { Container } from '~/app/core/container';
import { LogService } from '~/app/core/logging';
import { RemoteConfigService } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import { filledText, listOf, or, record, text } from '~/platform/readers';
import { contentList, dynamicHome, type HomeSection } from './dynamicHome';

interface DynamicHomeState {
  data: readonly HomeSection[];
  loadingHomeData: boolean;
}

const readSections = listOf<HomeSection>(record({ id: or(text, ''), type: filledText }));

/** What the home page shows, in its order: laid out by an A/B test, by remote config, or as it is by default. */
export class DynamicHomeProvider extends StateContainer<DynamicHomeState> {
  state: DynamicHomeState = { data: [], loadingHomeData: false };
  private readonly test = Container.get(MaxymiserProvider);
  private readonly remoteConfig = Container.get(RemoteConfigService);

  constructor() {
    super();
    void this.getHomeContent();
  }

  async getHomeContent(): Promise<void> {
    this.setState({ loadingHomeData: true });
    const tested = readSections(this.test.state.items);
    const data = tested?.length ? tested : (this.readRemote() ?? dynamicHome(contentList));
    const isSame = JSON.stringify(data) === JSON.stringify(this.state.data);
    this.setState({ data: isSame ? this.state.data : data, loadingHomeData: false });
  }

  debugContent = (): Promise<void> => Container.get(LogService).setDebugAttributes();

  /** Only a list counts, also an empty one. */
  private readRemote(): readonly HomeSection[] | undefined {
    try {
      return this.remoteConfig.getJSON('new_home_screen', readSections);
    } catch {
      return undefined;
    }
  }
}
