import { View } from 'react-native';
import { Avatar } from '../../kit/Avatar';
import { ServiceCard } from '../../kit/ServiceCard';
import { styled, ValuePx } from '../../kit/theme';
import { BalanceCardEmb } from '../home/BalanceCard';
import { HeaderDynamic } from '../home/HeaderDynamic';
import { service } from '../home/service';
import { Box } from './Box';
import { layers } from './layers';
import { legends } from './legends';
import { Mock } from './Mock';
import { Modal } from './Modal';
import { Overlay } from './Overlay';
import { ProductCarouselMock } from './ProductCarouselMock';
import { useTour } from './useTour';

/** Shows a member around the home inside a shop's app. */
export function HomeTourEmbedded() {
  const { balanceFormated, boxOf, end } = useTour();
  return (
    <Home>
      <Mock>
        <HeaderDynamic onPress={() => {}} />
      </Mock>
      <Box {...boxOf(1)} legend={legends.account}>
        <Greeting>
          <Avatar isTour />
        </Greeting>
      </Box>
      <Box {...boxOf(2)} legend={legends.balance}>
        <Mock>
          <BalanceCardEmb balance={balanceFormated} handleNavigateToExtract={() => {}} />
        </Mock>
      </Box>
      <ServiceCardsContainer>
        <Box {...boxOf(3)} legend={legends.explore} hasPaddingTooltip left>
          <Service opens="Catalog" />
        </Box>
        <Box {...boxOf(4)} legend={legends.exchanges}>
          <Service opens="MyExchanges" />
        </Box>
        <Service opens="JoinZolt" />
        <Overlay />
      </ServiceCardsContainer>
      <ProductCarouselMock />
      <Overlay />
      <Modal {...end} />
    </Home>
  );
}

function Service({ opens }: { opens: string }) {
  const { icon, color, title } = service.find(({ navigateTo }) => navigateTo === opens) ?? {};
  return <Mock>{icon && <ServiceCard visible icon={icon} iconColor={color} text={title} />}</Mock>;
}

const Home = styled(View)(theme => ({
  flex: 1,
  gap: ValuePx(16),
  overflow: 'hidden',
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
const Greeting = styled(View)(theme => ({
  paddingVertical: ValuePx(8),
  paddingHorizontal: ValuePx(16),
  backgroundColor: theme.colorsZolt.greys.white,
}));
const ServiceCardsContainer = styled(View)(theme => ({
  zIndex: layers.bar,
  flexDirection: 'row',
  justifyContent: 'space-between',
  padding: ValuePx(16),
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
