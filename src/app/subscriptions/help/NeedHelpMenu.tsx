import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Divider } from '../components/Divider';
import { Label } from '../components/Label';
import { HelpRow } from './HelpRow';

interface HelpEntry {
  icon: string;
  title: string;
  /** Route name of the page that it opens. */
  pageName: string;
}

const MenuHelpItem = ({
  icon,
  title,
  pageName,
  showSeparator = false,
  testID = 'menu-help',
}: HelpEntry & { showSeparator?: boolean; testID?: string }) => (
  <>
    <HelpRow
      icon={icon}
      title={title}
      onPress={() => Navigation.navigate({ name: pageName })}
      testID={`${testID}-touchable`}
    />
    {showSeparator && <Divider />}
  </>
);

const MenuHelp = ({ list, testID }: { list: (HelpEntry & { id: string })[]; testID?: string }) =>
  list.map(({ id, ...entry }, index) => (
    <MenuHelpItem key={id} {...entry} showSeparator={index < list.length - 1} testID={testID} />
  ));

/** Where the customer finds answers about subscriptions. */
export function NeedHelpMenu() {
  const { title, menu } = Localized.strings.subscriptions.needHelpMenu;
  if (menu.length === 0) return null;
  return (
    <Box>
      <Title role="heading">{title}</Title>
      <MenuHelp list={menu} />
    </Box>
  );
}

const Box = styled(View)({ padding: 16, borderRadius: 8, backgroundColor: tokens.colorBackground100 });
const Title = styled(Label)({
  marginBottom: 8,
  fontSize: tokens.fontSizeTiny,
  fontWeight: tokens.fontWeightBold,
});
