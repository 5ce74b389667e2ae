/*
 * Draws the start page of the help. `HelpHomeScreen` has `Loaded` fetch the subjects and hands
 * them to `Subjects`, which turns each into a row that opens its text. The row for the privacy
 * policy and the link to contact are fixed, so they are there even when the list of subjects is
 * empty.
 */
import { Link, ListItem } from '@zq-bc/design-system';
import { BrandText, Frame, Loaded, Rows, useRefInject } from '@zq-bc/ports';
import type { HelpItem } from '@zq-bc-help/business-impl/contracts';
import { View } from 'react-native';

/**
 * `item.page` is both the React key and the end of the test ID, so it has to be unique: a page
 * "points" gives "help-points", and a page "privacy-policy" would clash with the fixed row.
 */
function Subjects({ items }: { items: readonly HelpItem[] }) {
  const controller = useRefInject('HelpController');
  const contact = useRefInject('ContactScreenNavigation');
  const ids = useRefInject('AccessibilityTestIDController');
  return (
    <>
      <Rows>
        {items.map(item => (
          <ListItem
            key={item.page}
            {...ids.setProps({ testID: `help-${item.page}`, accessibilityLabel: item.title })}
            label={item.title}
            withActionIcon
            onPress={() => controller.navigateToHelpWebView(item)}
          />
        ))}
        <ListItem
          {...ids.setProps({ testID: 'help-privacy-policy', accessibilityLabel: 'Política de privacidade' })}
          label="Política de privacidade"
          withActionIcon
          onPress={() => controller.navigateToHelpPrivacyPolicy()}
        />
      </Rows>
      <View>
        <BrandText isQuiet>Não encontrou o que procurava?</BrandText>
        <Link text="Falar com a gente" onPress={() => contact.navigate()} />
      </View>
    </>
  );
}

/** The list of what the help explains. */
export function HelpHomeScreen() {
  const controller = useRefInject('HelpController');
  return (
    <Frame hasTabBar title="Como podemos ajudar?">
      <Loaded load={() => controller.getItems()}>{items => <Subjects items={items} />}</Loaded>
    </Frame>
  );
}
