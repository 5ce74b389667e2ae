import { ListItem } from '@zq-bc/design-system';
import { BrandText, brandContacts, brandOf, Frame, openAddress, Rows, useRefInject } from '@zq-bc/ports';

/** How to reach customer service when a password can't be recovered alone. */
export function RecoveryContactsScreen() {
  const analytics = useRefInject('AnalyticsAccountController');
  const { phone, phoneNumber, email } = brandContacts[brandOf(useRefInject('EnvironmentConfig'))];
  const open = (event: 'setSMSSacTag' | 'setEmailSacTag', address: string) => () => {
    void analytics.getEvent('Available', event)();
    openAddress(address);
  };
  return (
    <Frame title="Problemas para criar sua senha?">
      <BrandText>Fale com a nossa central de relacionamento.</BrandText>
      <Rows>
        <ListItem
          withActionIcon
          iconName="zqicon-call"
          label={phone}
          onPress={open('setSMSSacTag', `tel:${phoneNumber}`)}
        />
        <ListItem
          withActionIcon
          iconName="zqicon-mail"
          label={email}
          onPress={open('setEmailSacTag', `mailto:${email}`)}
        />
      </Rows>
    </Frame>
  );
}
