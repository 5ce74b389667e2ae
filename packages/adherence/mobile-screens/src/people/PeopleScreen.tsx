import { Announced, Icon } from '@zq-bc/design-system';
import { Frame, Loaded, ScreenTitle, useControllerState, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { Box } from '../components/Box';
import { EmptyState } from '../components/EmptyState';
import { ProgrammeHeader } from '../components/Header';
import { toLoad } from '../components/toLoad';
import { useFlashMessage } from '../components/useFlashMessage';

interface PeopleHeaderProps {
  title?: string;
  total?: number;
  canShowIcon?: boolean;
}

/** Heads a list of people, with how many there are. */
function PeopleHeader({ title = 'Meus cuidadores', total = 0, canShowIcon }: PeopleHeaderProps) {
  const color = useRefInject('Theme').get('colors.globalBrand500');
  return (
    <Box row aCenter gap={8}>
      {canShowIcon && <Icon symbol="zqicon-pill" size="medium" color={color} />}
      <ScreenTitle
        size={18}
        accessibilityLabel={total > 0 ? `${title} total de ${total}.` : title}
        testID="rot_txt_maintitle"
      >
        {total > 0 ? `${title} (${total})` : title}
      </ScreenTitle>
    </Box>
  );
}

interface PeopleScreenProps {
  title?: string;
  /** Stands there while there is nobody. */
  emptyText: string;
  /** Asks for them; gives whether they came. */
  load: () => Promise<boolean>;
  onBack: () => void;
  /** One item a person. */
  children: ReactNode[];
}

/** A list of people, asked for anew each time that it comes to the front. */
export function PeopleScreen({ title, emptyText, load, onBack, children }: PeopleScreenProps) {
  const controller = useRefInject('CaregiverAdherenceController');
  const screen = useRefInject('ScreenNavHook');
  const closePage = screen.useClosePage();
  const { loading, errorMessage } = useControllerState(controller);
  const { flashMessage, show, forgetError } = useFlashMessage();
  const ask = async () => {
    forgetError();
    if (!(await load())) show(controller.getState());
  };
  screen.useFocusEffect(() => void ask(), []);

  const goBack = () => {
    onBack();
    closePage();
  };
  const told = { loading: loading === 'loading' || loading === 'idle', errorMessage };
  return (
    <Frame header={<ProgrammeHeader onBackPress={goBack} />} notice={flashMessage}>
      <PeopleHeader canShowIcon title={title} total={children.length} />
      <Loaded
        load={toLoad(children, told, () => void ask())}
        empty={
          <Announced text={emptyText}>
            <EmptyState text={emptyText} />
          </Announced>
        }
      >
        {people => people}
      </Loaded>
    </Frame>
  );
}
