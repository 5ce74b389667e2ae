import { Platform } from 'react-native';
import { type Experiences, fetchExperiences, markSeen } from '~/platform/abContent';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { StateContainer } from '../StateContainer';

export interface MaxymiserContent {
  screen_name: string;
  items: object[];
  variantName: string;
}

const ELEMENT = 'Element1';

const campaigns: Record<string, string> = {
  android: 'CampanhaNovaHomeAndroid',
  ios: 'CampanhaNovaHomeIOS',
};
const siteNames: Record<string, string> = { CALMIQUOR: 'calmiquor-app', CALMITOV: 'calmitov-app' };

function getCapaing(platform: string, appName: string): string | undefined {
  return siteNames[appName] && campaigns[platform];
}

function readContent(text: string): Partial<MaxymiserContent> | undefined {
  try {
    const content = JSON.parse(text);
    return content?.screen_name !== undefined && Array.isArray(content.items) ? content : undefined;
  } catch {
    return undefined;
  }
}

/** The home page's content as an A/B test lays it out for this customer. */
export class MaxymiserProvider extends StateContainer<MaxymiserContent> {
  state: MaxymiserContent = { screen_name: '', items: [], variantName: '' };
  private readonly campaign = getCapaing(Platform.OS, buildEnvironment.APP_NAME);
  private experiences?: Experiences;

  constructor() {
    super();
    void this.initialize();
  }

  refreshContentMaxymiser(): Promise<void> {
    return this.initialize();
  }

  async initialize(): Promise<void> {
    if (!this.campaign) return;
    const siteName = siteNames[buildEnvironment.APP_NAME] ?? '';
    const settings = { region: 'US', siteName, isSandbox: false, isWifiOnly: false };
    this.experiences = await fetchExperiences(settings).catch(() => undefined);
    this.handlerContentPerVariants();
  }

  handlerContentPerVariants(): Partial<MaxymiserContent> | undefined {
    if (!this.campaign) return undefined;
    const variantName = this.experiences?.variantName(this.campaign, ELEMENT);
    if (variantName) this.setState({ variantName });
    const text = this.experiences?.variantContent(this.campaign, ELEMENT);
    const content = text ? readContent(text) : undefined;
    if (!content) return undefined;
    markSeen(this.campaign);
    this.setState(content);
    return content;
  }
}
