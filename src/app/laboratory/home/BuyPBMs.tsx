import { memo } from 'react';
import { View } from 'react-native';
import { HorizontalCarousel } from '~/app/catalogue/shared';
import { HSeparator, VSeparator } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { PbmItem, PbmItemShimmer } from '../list/PbmItem';
import type { PbmProgram } from '../PbmProvider';

interface BuyPBMsProps {
  pbms?: readonly PbmProgram[];
  loading: boolean;
  onSeeMoreTap: () => void;
  onPbmTap: (pbm: PbmProgram) => void;
}

/** A row of programmes. */
export const BuyPBMs = memo(({ pbms, loading, onSeeMoreTap, onPbmTap }: BuyPBMsProps) => {
  if (loading) {
    return (
      <Shimmer>
        <VSeparator />
        <VSeparator />
        <VSeparator />
        <Row>
          <PbmItemShimmer />
          <HSeparator small />
          <PbmItemShimmer />
          <HSeparator small />
          <PbmItemShimmer />
          <HSeparator small />
          <PbmItemShimmer />
        </Row>
      </Shimmer>
    );
  }
  const { sectionTitle, seeMore } = Localized.strings.pbmShowCase;
  return (
    <HorizontalCarousel
      data={pbms}
      title={{
        text: sectionTitle,
        linkText: seeMore,
        onTap: onSeeMoreTap,
        testID: Localized.strings.automationTestId.newHomePage.links.pbmMore,
      }}
      renderItem={({ item }) => <PbmItem pbm={item} onTap={onPbmTap} />}
    />
  );
});

const Row = styled(View)({ flexDirection: 'row', overflow: 'hidden', paddingHorizontal: 20 });
