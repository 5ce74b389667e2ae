import { memo, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { TradeProvider, type TradeSlot } from '~/app/catalogue/shared';
import { NativeAd } from '~/app/components/native-ad';
import { useStablePlace } from '~/app/components/stable-place';
import { Container } from '~/app/core/container';
import { useAsyncData } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { filledText, or, record, text } from '~/platform/readers';
import { StoriesShimmer } from '../dynamic/HomeShimmer';
import { Story } from './Story';
import { StoryCarousel } from './StoryCarousel';
import { INDEX_TYPE_STORYBRAND_PAGE, StoryProvider } from './StoryProvider';

const brandPage = record({
  name: filledText,
  label: or(text, ''),
  term: or(text, ''),
  logo: record({ uri: filledText }),
});

async function findSlots(): Promise<readonly TradeSlot[]> {
  if (!(await Container.get(StoryProvider).checkEnableStoryBrand())) return [];
  const slots = await Container.get(TradeProvider).findStories();
  return slots.filter(({ pages }) => pages.length > 0);
}

/** The brands' stories as round logos, and the viewer that plays them. */
export const Stories = memo(function Stories() {
  const slots = useAsyncData(findSlots);
  const stories = useContainer(StoryProvider, state => state.stories);
  const [answers, setAnswers] = useState(0);
  const countAnswer = () => setAnswers(count => count + 1);
  const isKnown = slots !== undefined && answers >= slots.length;
  useEffect(() => {
    if (isKnown) Container.get(StoryProvider).setState({ areStoriesKnown: true });
  }, [isKnown]);
  const hasPlace = useStablePlace(!isKnown || stories.length > 0);

  return (
    <>
      {slots?.map(({ slot, pages }) => (
        <NativeAd
          key={slot}
          slot={slot}
          fields={brandPage}
          templateId={pages[INDEX_TYPE_STORYBRAND_PAGE]}
          onAdLoaded={({ logo, name, label, term }) => {
            const brand = { brandLogo: logo.uri, brandName: name };
            Container.get(StoryProvider).addStory({ ...brand, label, term, slot, pages });
            countAnswer();
          }}
          onAdFailedToLoad={countAnswer}
        >
          {() => null}
        </NativeAd>
      ))}
      {hasPlace && !isKnown && <StoriesShimmer />}
      {hasPlace && isKnown && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          style={{ minHeight: 112 }}
          contentContainerStyle={{ paddingHorizontal: 14, paddingTop: 12 }}
        >
          {stories.map((story, position) => (
            <Story key={story.slot} story={story} position={position} />
          ))}
        </ScrollView>
      )}
      <StoryCarousel />
    </>
  );
});
