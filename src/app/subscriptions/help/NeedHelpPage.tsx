import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { FlatList, View } from 'react-native';
import { Root } from '~/app/components/layout';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { styled } from '~/app/core/theme';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';
import { Divider } from '../widgets/Divider';
import { Label } from '../widgets/Label';
import { HelpRow } from './HelpRow';

interface HelpOption {
  icon: string;
  title: string;
  navigateTo: () => void;
}

const testID = 'subscription-need-help-page';
const screenName = '/subscriptionHelp';
const { NEED_HELP_OPENED, SUBSCRIPTION_CANCEL_CLICK } = ANALYTICS_STRINGS.SUBSCRIPTION.NEED_HELP;

const outherHelpOptions = (subscriptionId: number): HelpOption[] => [
  {
    icon: 'zqicon-blocked',
    title: 'Cancelar sua assinatura',
    navigateTo() {
      Navigation.push('SubscriptionCancelPage', { subscriptionId });
      const { NAME, LABEL } = SUBSCRIPTION_CANCEL_CLICK;
      Container.get(AnalyticsService).sendEvent(NAME, {
        screenName,
        eventCategory: NAME,
        eventAction: 'clicou',
        eventLabel: LABEL,
      });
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
export class NeedHelpPage extends AppPageComponent<PageProps<{ subscriptionId: number }>> {
  override componentDidMount(): void {
    Container.get(AnalyticsService).sendEvent(NEED_HELP_OPENED, { screenName });
  }

  override render() {
    const { TITLE, SUB_TITLE, MENU } = PAGES_CONSTANTS.NEED_HELP;
    const { subscriptionId = 0 } = this.props.route.params ?? {};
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
}

const Header = styled(View)({ rowGap: 4, padding: 16 });
const Menu = styled(View)({ flex: 1, paddingHorizontal: 16, paddingTop: 16 });
const Heading = styled(Label)({ fontSize: tokens.fontSizeTiny, fontWeight: tokens.fontWeightBold });
