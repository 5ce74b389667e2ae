import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { FlatList, View } from 'react-native';
import { Root } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Divider } from '../components/Divider';
import { Label } from '../components/Label';
import { subscriptionEvents } from '../subscriptionEvents';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';
import { HelpRow } from './HelpRow';

interface HelpOption {
  icon: string;
  title: string;
  navigateTo: () => void;
}

const testID = 'subscription-need-help-page';

const outherHelpOptions = (subscriptionId: number): HelpOption[] => [
  {
    icon: 'zqicon-blocked',
    title: Localized.strings.subscriptions.cancellation.title,
    navigateTo() {
      Navigation.push('SubscriptionCancelPage', { subscriptionId });
      subscriptionEvents.cancellationPressed();
    },
  },
];

interface MenuListProps {
  testID: string;
  title: string;
  options: HelpOption[];
}

const MenuList = ({ testID: id, title, options }: MenuListProps) => (
  <FlatList
    data={options}
    keyExtractor={option => option.title}
    showsVerticalScrollIndicator={false}
    testID={id}
    ListHeaderComponent={
      <Heading role="heading" testID={`${id}-title`}>
        {title}
      </Heading>
    }
    ItemSeparatorComponent={Divider}
    renderItem={({ item: { navigateTo, ...option }, index }) => (
      <HelpRow
        {...option}
        onPress={navigateTo}
        testID={`${id}-item-${index}`}
        titleTestID={`${id}-item-title-${index}`}
      />
    )}
  />
);

/** Help with one subscription. */
export function NeedHelpPage({ route }: PageProps<'NeedHelpPage'>) {
  const { subscriptionId = 0 } = route.params ?? {};
  const { TITLE, SUB_TITLE, MENU } = PAGES_CONSTANTS.NEED_HELP;
  useEffect(subscriptionEvents.helpOpened, []);
  return (
    <Root testID={`${testID}-container`}>
      <Header testID={`${testID}-header`}>
        <Heading role="heading" testID={`${testID}-title`}>
          {TITLE}
        </Heading>
        <Label testID={`${testID}-subtitle`}>{SUB_TITLE}</Label>
      </Header>
      <Menu testID={`${testID}-menu-container`}>
        <MenuList
          title={MENU.OTHER_HELP}
          options={outherHelpOptions(subscriptionId)}
          testID={`${testID}-other-help`}
        />
      </Menu>
    </Root>
  );
}

const Header = styled(View)({ rowGap: 4, padding: 16 });
const Menu = styled(View)({ flex: 1, paddingHorizontal: 16, paddingTop: 16 });
const Heading = styled(Label)({ fontSize: tokens.fontSizeTiny, fontWeight: tokens.fontWeightBold });
