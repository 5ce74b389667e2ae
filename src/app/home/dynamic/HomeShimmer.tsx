import { Shimmer } from '~/app/components/shimmer';
import { isOn } from '~/app/core/remote-config';
import { type HomeSection, topOf } from './dynamicHome';

const row = { flexDirection: 'row', overflow: 'hidden' } as const;

/** Where the stories come. */
export const StoriesShimmer = () =>
  isOn('enable_admanager_slot_story_brand') && (
    <Shimmer style={[row, { gap: 16, height: 112, paddingTop: 12, paddingLeft: 22 }]}>
      <Shimmer.Circle width={72} />
      <Shimmer.Circle width={72} />
      <Shimmer.Circle width={72} />
      <Shimmer.Circle width={72} />
    </Shimmer>
  );

/** Where the large banners come. */
export const HeroShimmer = () => (
  <Shimmer style={[row, { gap: 8, height: 242, paddingTop: 10, paddingLeft: 16 }]}>
    <Shimmer.Box width={300} height={200} />
    <Shimmer.Box width={300} height={200} />
  </Shimmer>
);

/** Stands for the home page until its code is there, which goes on with the same shapes. */
export const HomeShimmer = ({ dataRefresh }: { dataRefresh: readonly HomeSection[] }) => (
  <>
    {topOf(dataRefresh).some(({ type }) => type === 'STORIES') && <StoriesShimmer />}
    <HeroShimmer />
  </>
);
