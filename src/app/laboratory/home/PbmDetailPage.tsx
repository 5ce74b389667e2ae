import { TitleFocus } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Root, Scroll } from '~/app/components/layout';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { laboratoryEvents } from '../laboratoryEvents';
import { openProgramme } from '../list/openProgramme';
import { type PbmProgram, PbmProvider } from '../PbmProvider';
import { BuyPBMs } from './BuyPBMs';
import { PbmInstructionsComponent } from './PbmInstructionsComponent';

function seeAll(): void {
  laboratoryEvents.allProgrammesOpened();
  Navigation.push('PbmListPage');
}

function open(programme: PbmProgram): void {
  laboratoryEvents.programmeOpened(programme);
  openProgramme(programme, 'HOME_PBM_PROGRAM_LIST');
}

const BannerPbmImg = () => (
  <Banner>
    <AssetImage value="image.pbm.pbmDetails" height={164} />
  </Banner>
);

function PbmHeaderComponent() {
  const { title, description } = Localized.strings.components.cardPbmInfo;
  return (
    <Header>
      <TitleFocus>
        <Title role="heading">{title}</Title>
      </TitleFocus>
      <Description>{description}</Description>
    </Header>
  );
}

/** What laboratories' programmes are, and which there are. */
export function PbmDetailPage() {
  const { pbmList, isLoading } = useContainer(PbmProvider, state => state);
  useEffect(() => void Container.get(PbmProvider).loadPbmList(), []);
  return (
    <Root>
      <BannerPbmImg />
      <Scroll>
        <Inset>
          <PbmHeaderComponent />
          <PbmInstructionsComponent />
        </Inset>
        <BuyPBMs pbms={pbmList} loading={isLoading} onSeeMoreTap={seeAll} onPbmTap={open} />
      </Scroll>
    </Root>
  );
}

const Banner = styled(View)(({ cardPbm }) => ({
  height: 166,
  alignItems: 'center',
  justifyContent: 'flex-end',
  backgroundColor: cardPbm.backgroundIconColor,
}));
const Inset = styled(View)({ paddingHorizontal: 16 });
const Header = styled(View)({ minHeight: 126, justifyContent: 'center' });
const Title = styledText('large', 'bold', ({ cardPbm }) => ({
  color: cardPbm.titleDetail,
  letterSpacing: -0.48,
  lineHeight: 33.6,
}));
const Description = styledText('medium', 'regular', ({ cardPbm }) => ({ color: cardPbm.subTitleDetail }));
