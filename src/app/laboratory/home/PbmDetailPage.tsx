import { useEffect } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Root, Scroll } from '~/app/components/layout';
import { styledText } from '~/app/components/typography';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { openProgramme } from '../list/openProgramme';
import { type PbmProgram, PbmProvider } from '../PbmProvider';
import { BuyPBMs } from './BuyPBMs';
import { PbmInstructionsComponent } from './PbmInstructions';

const { PBM } = ANALYTICS_STRINGS.BUY;

function seeAll(): void {
  Container.get(AnalyticsService).sendEvent(PBM.SEE_MORE_CLICK);
  Navigation.push('PbmListPage');
}

function open(programme: PbmProgram): void {
  const { programId: id, name } = programme;
  Container.get(AnalyticsService).sendEvent(PBM.ITEM_CLICK, { id, name });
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
      <Title role="heading">{title}</Title>
      <Description>{description}</Description>
    </Header>
  );
}

function Programmes() {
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

/** What laboratories' programmes are, and which there are. */
export class PbmDetailPage extends AppPageComponent {
  override render() {
    return <Programmes />;
  }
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
