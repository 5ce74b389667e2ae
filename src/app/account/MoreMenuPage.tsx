import { Icon } from '@zq-bc/design-system';
import { ScrollView, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { Body2, BodySecondary, H2 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { AccountHeader } from './AccountHeader';
import { helpEntries } from './helpEntries';
import { LogoutCell } from './LogoutCell';

export class MoreMenuPage extends AppPageComponent {
  override render() {
    const { moreMenu } = Localized.strings;
    return (
      <Page>
        <AccountHeader />
        <Heading>{moreMenu.others.help}</Heading>
        <List>
          {helpEntries().map(entry => (
            <Row
              key={entry.html}
              accessibilityRole="link"
              onPress={() => Navigation.push('WebViewPage', entry)}
            >
              <Label>{entry.title}</Label>
              <Icon symbol="zqicon-chevron-right" size="medium" colorName="colorContent500" />
            </Row>
          ))}
        </List>
        <LogoutCell />
        <Version center>{moreMenu.version}</Version>
      </Page>
    );
  }
}

const Page = styled(ScrollView)(theme => ({ flex: 1, backgroundColor: theme.color.grayXLight }));
const Heading = styled(H2)(theme => ({ padding: theme.spacing.gutter }));
const List = styled(View)(theme => ({ backgroundColor: theme.color.white }));
const Row = styled(Touchable)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 56,
  gap: theme.spacing.medium,
  paddingHorizontal: theme.spacing.gutter,
  borderBottomWidth: 1,
  borderBottomColor: theme.color.grayLight,
}));
const Label = styled(Body2)({ flex: 1 });
const Version = styled(BodySecondary)(theme => ({ padding: theme.spacing.xLarge }));
