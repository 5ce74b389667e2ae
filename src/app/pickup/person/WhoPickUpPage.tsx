import { Button } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { Root, Scroll } from '~/app/components/layout';
import { H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { BuyAndPickUpStoreCard } from '../card/BuyAndPickUpStoreCard';
import type { StoreConfirmation } from '../choice/confirmStore';
import { RadioOption } from './RadioOption';

enum PickUpPerson {
  SELF = 'self',
  OTHER = 'other',
}

function WhoPickUp({ store, confirmHandler, pageKey }: StoreConfirmation & { pageKey: string }) {
  const [person, setPerson] = useState(PickUpPerson.SELF);
  const [isConfirming, submit] = useSubmission();
  const confirm = () => {
    const session = Container.get(UserProvider);
    const checkoutForm = {
      'ThirdParty.name': session.getUserFirstName() ?? '',
      'ThirdParty.cpf': session.getUserCPF() ?? '',
    };
    return confirmHandler({ pageKey, checkoutForm });
  };
  const handleNavigate = () => {
    if (person === PickUpPerson.SELF) void submit(confirm);
    else Navigation.navigate('DataWhoPickUpPage', { store, confirmHandler });
  };
  const { title, labelMePickup, labelOtherPickup, chosen, labelButtonContinue } =
    Localized.strings.checkout.whoPickUp;
  const options = [
    { value: PickUpPerson.SELF, label: labelMePickup },
    { value: PickUpPerson.OTHER, label: labelOtherPickup },
  ];
  return (
    <Root>
      <Scroll contentContainerStyle={{ padding: 16, gap: 16 }}>
        <H2>{title}</H2>
        <View accessibilityRole="radiogroup" accessibilityLabel={title} style={{ gap: 8 }}>
          {options.map(option => (
            <RadioOption
              key={option.value}
              {...option}
              selected={option.value === person}
              onSelect={setPerson}
            />
          ))}
        </View>
        <H2>{chosen}</H2>
        <StoreFrame testID={`StoreItem-${store.id}`}>
          <BuyAndPickUpStoreCard
            store={store}
            isMark
            onNavigate={() => Navigation.navigate('BuyAndPickUpPage')}
          />
        </StoreFrame>
        <Button fullWidth label={labelButtonContinue} loading={isConfirming} onPress={handleNavigate} />
      </Scroll>
    </Root>
  );
}

/** Asks whether the customer or somebody else goes to the store. */
export function WhoPickUpPage({ route: { params, key } }: PageProps<'WhoPickUpPage'>) {
  return params ? <WhoPickUp {...params} pageKey={key} /> : null;
}

const StoreFrame = styled(View)(({ border, color }) => ({
  borderWidth: 1,
  borderColor: color.buyAndPickUp.bgGlobal300,
  borderRadius: border.radiusMedium,
}));
