import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { isOn } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import { LocalDataSource } from '~/app/core/storage';
import { slotPosition } from '../banners/slotPosition';

/** Where a slot's templates stand in its list. */
export const INDEX_TYPE_STORYBRAND_PAGE = 0;
export const INDEX_TYPE_STORY_PAGE = 1;

export interface StoryRecord {
  brandLogo: string;
  brandName: string;
  label: string;
  /** What the brand's name leads to. */
  term: string;
  /** Path of the ad unit, by which a story is known. */
  slot: string;
  pages: readonly string[];
  viewed: boolean;
}

interface StoryState {
  /** Those not seen yet come first. */
  stories: readonly StoryRecord[];
  /** The story that the viewer was opened on. */
  slotSelected: string | null;
  /** The story that plays; nothing when none does. */
  indexSelectedStory: number | null;
  storyCarouselModalVisible: boolean;
  enableStoryBrand: boolean | null;
  /** Every brand has been asked for its story. */
  areStoriesKnown: boolean;
}

const VIEWED = 'story-viewed';

/** The brands' stories, and which of them were seen on this phone. */
export class StoryProvider extends StateContainer<StoryState> {
  state: StoryState = {
    stories: [],
    slotSelected: null,
    indexSelectedStory: null,
    storyCarouselModalVisible: false,
    enableStoryBrand: null,
    areStoriesKnown: false,
  };
  private readonly store = Container.get(LocalDataSource);
  /** The last story seen of each slot, by its logo: a new logo is a new story. */
  private viewingHistory: Record<string, string> = {};
  private ready?: Promise<boolean>;

  checkEnableStoryBrand(): Promise<boolean> {
    this.ready ??= this.init();
    return this.ready;
  }

  addStory(story: Omit<StoryRecord, 'viewed'>): void {
    const { stories } = this.state;
    if (stories.some(({ slot }) => slot === story.slot)) return;
    const viewed = this.checkStoryViewed(story.slot, story.brandLogo);
    this.setState({ stories: this.sortStories([...stories, { ...story, viewed }]) });
  }

  sortStories(stories: StoryRecord[]): StoryRecord[] {
    return stories.sort(
      (one, other) =>
        Number(one.viewed) - Number(other.viewed) || slotPosition(one.slot) - slotPosition(other.slot),
    );
  }

  checkStoryViewed(slot: string, brandLogo: string): boolean {
    return this.viewingHistory[slot] === brandLogo;
  }

  showStoryCarousel(index: number): void {
    const story = this.state.stories[index];
    if (story) this.setState({ slotSelected: story.slot, storyCarouselModalVisible: true });
  }

  hideStoryCarousel(): void {
    this.setState({ slotSelected: null, storyCarouselModalVisible: false });
  }

  setIndexSelectedStory(indexSelectedStory: number | null): void {
    this.setState({ indexSelectedStory });
  }

  /** The order stays as it is until the stories are loaded anew. */
  setViewedStory(index: number): void {
    const seen = this.state.stories[index];
    if (!seen) return;
    this.setState(({ stories }) => ({
      stories: stories.map(story => (story === seen ? { ...story, viewed: true } : story)),
    }));
    this.viewingHistory = { ...this.viewingHistory, [seen.slot]: seen.brandLogo };
    this.store.set(VIEWED, this.viewingHistory).catch(captureException);
  }

  private async init(): Promise<boolean> {
    const enableStoryBrand = isOn('enable_admanager_slot_story_brand');
    this.viewingHistory = (await this.store.get<Record<string, string>>(VIEWED)) ?? {};
    this.setState({ enableStoryBrand });
    return enableStoryBrand;
  }
}
