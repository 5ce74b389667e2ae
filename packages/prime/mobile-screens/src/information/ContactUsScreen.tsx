import { ListItem } from '@zq-bc/design-system';
import { BrandText, Frame, openAddress, Rows, useRefInject } from '@zq-bc/ports';
import { useEffect } from 'react';

/** Customer service answers for the club too. */
export function ContactUsScreen() {
  const controller = useRefInject('ContactUsController');
  const contact = useRefInject('ContactHelpController');
  useEffect(() => controller.analyticsLogEventScreenView(), [controller]);
  return (
    <Frame title="Fale com a gente">
      <BrandText>Ligue ou escreva para a nossa central e diga que é sobre o clube.</BrandText>
      <Rows>
        {[...contact.getContactItems()].map(([key, item]) => (
          <ListItem
            key={key}
            withActionIcon
            iconName={item.type === 'phone' ? 'zqicon-call' : 'zqicon-mail'}
            label={item.label}
            onPress={() => openAddress(contact.action(item))}
          />
        ))}
      </Rows>
    </Frame>
  );
}
