import { memo } from 'react';
import { ScrollView } from 'react-native';
import { TradeProvider, type TradeSlot } from '~/app/catalogue/shared';
import { NativeAd } from '~/app/components/native-ad';
import { Container } from '~/app/core/container';
import { useFound } from '~/app/core/question';
import { useContainer } from '~/app/core/StateContainer';
import { filledText, or, record, text } from '~/platform/readers';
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
  const slots = useFound(findSlots);
  const stories = useContainer(StoryProvider, state => state.stories);
  if (!slots?.length) return null;

  return (
    <>
      {slots.map(({ slot, pages }) => (
        <NativeAd
          key={slot}
          slot={slot}
          fields={brandPage}
          templateId={pages[INDEX_TYPE_STORYBRAND_PAGE]}
          onAdLoaded={({ logo, name, label, term }) =>
            Container.get(StoryProvider).addStory({
              brandLogo: logo.uri,
              brandName: name,
              label,
              term,
              slot,
              pages,
            })
          }
        >
          {() => null}
        </NativeAd>
      ))}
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
      <StoryCarousel />
    </>
  );
});
