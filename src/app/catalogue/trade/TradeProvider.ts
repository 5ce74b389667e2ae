import { type QueryData, query } from '~/app/core/graphql';
import { isOn } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import { findSlots, formatTargets, type TradeSlot, TradeSlotName } from './tradeSlots';
import { TradeRemoteConfigKey, type TradeSwitch, tradeSwitches, unreadSwitches } from './tradeSwitches';

type CampaignBanner = QueryData<'list-banner'>['listBanners'][number];

type TradeState = Record<TradeSwitch, boolean | null> & {
  /** Slots that belong to no page of their own, such as those of the combos. */
  homeSlots: readonly TradeSlot[];
  /** Slots of the category that was opened last. */
  categorySlots: readonly TradeSlot[];
  storySlots: readonly TradeSlot[];
  sponsoredProductsPDP: readonly TradeSlot[];
};

/** For slots that are kept here once there are any: as long as there are none, the back end is asked again. */
const askAgain = 'network-only';

const byOrder = <Slot extends Pick<TradeSlot, 'order'>>(slots: readonly Slot[]): Slot[] =>
  [...slots].sort((one, other) => one.order - other.order);

/** Which places the app sells to advertisers, and which of them are switched on. */
export class TradeProvider extends StateContainer<TradeState> {
  private homeSlotsRequest?: Promise<void>;
  private category?: string | number;

  state: TradeState = {
    ...unreadSwitches,
    homeSlots: [],
    categorySlots: [],
    storySlots: [],
    sponsoredProductsPDP: [],
  };

  constructor() {
    super();
    void this.loadHomeSlots();
  }

  getEnableAdmanagerSlotSearchProduct = async () => this.isOn('enableAdmanagerSlotSearchProduct');
  getEnableFeatureFlagTagZolt = async () => this.isOn('enableFeatureFlagTagZolt');
  getFeatureFlagSQA = async () => this.isOn('enabledSQA');
  getFlagsFeaturedBrands = async () => [this.isOn('enableAdManagerFeaturedBrand')] as const;
  getFlagsFeaturedSponsoredProductPDP = () => [this.isOn('enableAdmanagerSponsoredProductPDP')] as const;
  getFeatureFlagBannerFlashOffer = () => isOn(TradeRemoteConfigKey.ENABLE_FLASH_OFFER);

  getFeaturesFlagTextLegal = async () => ({
    enabledLegalTextSQA: this.isOn('enabledLegalTextSQA'),
    legalTextClosedByDefaultSQA: this.isOn('legalTextClosedByDefaultSQA'),
  });

  /** Where the hero banners come from: the back end's list, its fallback, or the ad server. */
  getFeatureFlagBannerHero = () =>
    [
      isOn(TradeRemoteConfigKey.ENABLE_BANNER_BUY_PAGE),
      isOn(TradeRemoteConfigKey.ENABLE_BANNER_FALLBACK_BUY_PAGE),
      isOn(TradeRemoteConfigKey.ENABLE_ADMANAGER_SLOT_BUY_PAGE_HERO),
    ] as const;

  /** The slots of a placement; none when it has none, or when they can't be had. */
  findByParams = findSlots;
  findSponsoredProduct = () => this.findByParams({ name: TradeSlotName.SPONSORED_PRODUCT_LIST });
  findSponsoredProductAutocomplete = () =>
    this.findByParams({ name: TradeSlotName.SPONSORED_PRODUCT_AUTOCOMPLETE });
  findAllBannerHero = () => this.findByParams({ name: TradeSlotName.HERO });
  findTopBanner = () => this.findOne({ name: TradeSlotName.BUY_TOP });
  findFooterBanner = () => this.findOne({ name: TradeSlotName.BUY_FOOTER });
  findFlashOfferBanner = () => this.findOne({ name: TradeSlotName.FLASH_OFFER });
  findBannerMenu = () => this.findOne({ name: TradeSlotName.MENU });
  findSearchBannerByKeyValue = () => this.findOne({ name: TradeSlotName.SEARCH });

  findBannerByCampaign = (campaignId: string | number) =>
    this.findOne({ name: TradeSlotName.COLLECTION, campaignId });
  findBannersByCategory = (categoryId: string | number) =>
    this.findByParams({ name: TradeSlotName.CATEGORY, categoryId });
  findBannerFeaturedBrandByCategory = (categoryId: string | number) =>
    this.findByParams({ name: TradeSlotName.FEATURED_BRAND, categoryId });

  async findStories(): Promise<readonly TradeSlot[]> {
    if (this.state.storySlots.length === 0) {
      const storySlots = this.sortListByName(
        await this.findByParams({ name: TradeSlotName.STORY }, askAgain),
      );
      this.setState({ storySlots });
    }
    return this.state.storySlots;
  }

  async findSponsoredProductPDP(): Promise<readonly TradeSlot[]> {
    if (this.state.sponsoredProductsPDP.length === 0) {
      const sponsoredProductsPDP = await this.findByParams(
        { name: TradeSlotName.SPONSORED_PRODUCT_PDP },
        askAgain,
      );
      if (sponsoredProductsPDP.length > 0) this.setState({ sponsoredProductsPDP });
    }
    return this.state.sponsoredProductsPDP;
  }

  /** Loads the slots without a page once; a failed load is tried again when somebody needs them. */
  loadHomeSlots(): Promise<void> {
    this.homeSlotsRequest ??= this.findByParams({ name: TradeSlotName.HOME }, askAgain).then(homeSlots => {
      if (homeSlots.length > 0) this.setState({ homeSlots });
      else this.homeSlotsRequest = undefined;
    });
    return this.homeSlotsRequest;
  }

  /** Loads a category's slots. Those of the category before are gone at once. */
  async findSlotByCategory(categoryId: string | number): Promise<readonly TradeSlot[]> {
    this.category = categoryId;
    this.setState({ categorySlots: [] });
    const categorySlots = await this.findByParams({ categoryId });
    if (this.category === categoryId) this.setState({ categorySlots });
    return categorySlots;
  }

  filterSlots(test: (slot: TradeSlot) => boolean): TradeSlot[] {
    return [...this.state.homeSlots, ...this.state.categorySlots].filter(test);
  }

  sortByOrder = byOrder;

  /** Sorts the list itself. */
  sortListByName(slots: TradeSlot[]): TradeSlot[] {
    return slots.sort((one, other) => one.name.localeCompare(other.name, 'pt-BR', { numeric: true }));
  }

  listBanner = (): Promise<CampaignBanner[]> => this.listBuyBanner();

  /** The back end's own banners, for a customer by the hashed id; none when they can't be had. */
  async listBuyBanner(userIdHatched = ''): Promise<CampaignBanner[]> {
    const answer = await query('list-banner', { userId: userIdHatched });
    return answer.error ? [] : answer.data.listBanners;
  }

  static sortSlotV2 = byOrder;
  static formatTargetsBySlotV2 = formatTargets;
  /** The ad server's own name for what a place shows, where the slot tells it. */
  static getLineItemId = (slot: Pick<TradeSlot, 'targets'>) => formatTargets(slot).lineItemId || undefined;

  private async findOne(search: Parameters<typeof findSlots>[0]): Promise<TradeSlot | null> {
    return (await this.findByParams(search))[0] ?? null;
  }

  /** Reads a switch once; it then holds for as long as the app runs. */
  private isOn(field: TradeSwitch): boolean {
    const value = this.state[field] ?? isOn(tradeSwitches[field]);
    if (this.state[field] === null) this.setState({ [field]: value });
    return value;
  }
}
