/*
 * Stacks the parts of the loyalty home in one frame, with links to the questions, contacts and
 * regulation below. The parts share no data; only the missions get a way to speak through the
 * frame.
 */
import { ListItem } from '@zq-bc/design-system';
import { BrandText, Frame, Rows, useNotice, useRefInject } from '@zq-bc/ports';
import { Accelerators } from './Accelerators';
import { Balance } from './Balance';
import { Banner } from './Banner';
import { Missions } from './Missions';

/** A member's points, and how to earn more of them. Each part loads, and fails, on its own. */
export function HomeScreen() {
  const controller = useRefInject('HomeLoyaltyController');
  // The notice lives here because `Missions` raises it while `Frame` shows it.
  const [notice, setNotice] = useNotice();
  return (
    <Frame notice={notice}>
      <Balance />
      <Banner />
      <Missions onNotice={setNotice} />
      <Accelerators />
      <BrandText isHeading size={20}>
        Mais informações
      </BrandText>
      <Rows>
        <ListItem withActionIcon label="Perguntas frequentes" onPress={() => controller.goToFaq()} />
        <ListItem withActionIcon label="Fale com a gente" onPress={() => controller.goToContact()} />
        <ListItem withActionIcon label="Regulamento" onPress={() => controller.goToRegulation()} />
      </Rows>
    </Frame>
  );
}
