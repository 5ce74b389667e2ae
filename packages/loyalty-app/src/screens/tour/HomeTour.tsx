import { View } from 'react-native';
import { Avatar } from '../../kit/Avatar';
import { BottomMenu } from '../../kit/BottomMenu';
import { styled, ValuePx } from '../../kit/theme';
import { BalanceCardApp } from '../home/BalanceCard';
import { Box } from './Box';
import { CarouselMock } from './CarouselMock';
import { layers } from './layers';
import { legends } from './legends';
import { Mock } from './Mock';
import { Modal } from './Modal';
import { Overlay } from './Overlay';
import { ServiceCards } from './ServiceCards';
import { useTour } from './useTour';

/** Shows a member around the home of the programme's own app. */
export function HomeTour() {
  const { balanceFormated, boxOf, end } = useTour();
  return (
    <Home>
      <Box {...boxOf(1)} legend={legends.account}>
        <Greeting>
          <Avatar />
        </Greeting>
      </Box>
      <Box {...boxOf(2)} legend={legends.balance}>
        <Mock>
          <BalanceCardApp balance={balanceFormated} handleNavigateToExtract={() => {}} />
        </Mock>
      </Box>
      <CarouselMock />
      <ServiceCards />
      <Menu>
        <Mock style={{ flex: 1 }}>
          <BottomMenu active text="Home" iconSource="home" />
        </Mock>
        <Box
          {...boxOf(3)}
          legend={legends.explore}
          orientation="bottom"
          hasPaddingTooltip
          style={{ flex: 1 }}
        >
          <Mock>
            <BottomMenu text="Explorar" iconSource="search" />
          </Mock>
        </Box>
        <Box
          {...boxOf(4)}
          legend={legends.exchanges}
          orientation="bottom"
          hasPaddingTooltip
          invertPaddingTooltip
          style={{ flex: 1 }}
        >
          <Mock>
            <BottomMenu text="Minhas Trocas" iconSource="box-open" />
          </Mock>
        </Box>
        <Mock style={{ flex: 1 }}>
          <BottomMenu text="Ajuda" iconSource="comments" />
        </Mock>
        <Overlay />
      </Menu>
      <Overlay />
      <Modal {...end} />
    </Home>
  );
}

const Home = styled(View)(theme => ({
  flex: 1,
  gap: ValuePx(16),
  overflow: 'hidden',
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
const Greeting = styled(View)(theme => ({
  padding: ValuePx(16),
  backgroundColor: theme.colorsZolt.greys.white,
}));
const Menu = styled(View)(theme => ({
  position: 'absolute',
  bottom: 0,
  left: 0,
  right: 0,
  zIndex: layers.bar,
  flexDirection: 'row',
  backgroundColor: theme.colorsZolt.greys.white,
}));
