import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Root, Scroll } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { H3 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { reminderEvents } from '../reminderEvents';
import type { Reminder } from '../state/Reminder';
import { ReminderProvider } from '../state/ReminderProvider';
import { chooseProduct } from './chooseProduct';
import { ProgressCircle } from './ProgressCircle';
import { ReminderListComponent, ReminderListShimmer } from './ReminderListComponent';

const load = () => void Container.get(ReminderProvider).handleLogin();

function open(reminder: Reminder): void {
  reminderEvents.opened();
  Navigation.showModal('ReminderUpdatePage', { reminder });
}

function add(): void {
  reminderEvents.newWanted();
  chooseProduct();
}

function NoReminders() {
  const { reminder, automationTestId } = Localized.strings;
  return (
    <Column>
      <ProgressCircle currentCount={60} totalCount={100} radius={48}>
        <AssetImage value="image.placeholder.emptyReminder" size="medium" type="primary" />
      </ProgressCircle>
      <H3 center>{reminder.list.placeholder}</H3>
      <Button.Primary
        expanded
        text={reminder.list.add}
        onTap={add}
        {...addTestId(automationTestId.reminder.buttonCreateNewReminder)}
      />
    </Column>
  );
}

function Reminders() {
  const { reminderList, fetch } = useContainer(ReminderProvider, state => state);
  const hasReminders = reminderList.length > 0;
  useRetryOnReturn(!hasReminders && Boolean(fetch.error) && load);
  return (
    <Root>
      <Scroll contentContainerStyle={{ flexGrow: 1 }}>
        <LoadingState
          loading={!hasReminders && fetch.loading}
          error={!hasReminders && fetch.error}
          data={hasReminders}
        >
          <LoadingState.Shimmer>
            <ReminderListShimmer />
            <ReminderListShimmer />
          </LoadingState.Shimmer>
          <LoadingState.ErrorPlaceholder>
            <Placeholder type={Placeholder.Type.Generic} onTap={load} />
          </LoadingState.ErrorPlaceholder>
          <LoadingState.EmptyState>
            <NoReminders />
          </LoadingState.EmptyState>
          <ReminderListComponent reminderList={reminderList} onTap={open} onAddTap={add} />
        </LoadingState>
      </Scroll>
    </Root>
  );
}

/** The customer's product reminders. */
export class ReminderListPage extends AppPageComponent {
  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
  }

  override componentDidAppear(): void {
    reminderEvents.listShown();
  }

  override render() {
    return this.props.guard?.authorized ? <Reminders /> : null;
  }
}

const Column = styled(View)(({ spacing }) => ({
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: spacing.large,
  padding: spacing.gutter,
}));
