import { Icon } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Card } from '~/app/components/card';
import { styledText } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { ZoltOneClickType } from '../codes';
import { register, seeStatus } from './bannerTaps';
import { RainBow } from './RainBow';

const Benefit = ({ icon, children }: { icon: ReactNode; children: string }) => (
  <Line>
    {icon}
    <TextItem>{children}</TextItem>
  </Line>
);

/** Invites to the programme, or leads to the request that is under way or was refused. */
export function ZoltHomeBannerPreRegister({ oneClick }: { oneClick: ZoltOneClickType }) {
  const { color } = useTheme();
  const texts = Localized.strings.zolt.home.register;
  const ids = Localized.strings.automationTestId.zolt;
  const hasAsked = oneClick === ZoltOneClickType.RECEIVED || oneClick === ZoltOneClickType.ERROR;
  const look = { borderRadius: 4, borderWidth: 0, backgroundColor: color.zolt.highlight.primary };
  return (
    <Card.ZoltBanner>
      <Coin value="icon.custom.zolt.coinLoginZoltV2" />
      <ContainerHeaderTop>
        <RainBow />
        <TextTitle role="heading">{hasAsked ? texts.titleOneClick : texts.title}</TextTitle>
      </ContainerHeaderTop>
      {hasAsked ? (
        <Button.Primary
          expanded
          text={texts.buttonStatusOneClick}
          style={look}
          onTap={seeStatus}
          {...addTestId(ids.buttonRegistrationStatus)}
        />
      ) : (
        <>
          <ItemsContainer>
            <Benefit icon={<AssetImage value="icon.custom.zolt.countZolt" height={24} />}>
              {texts.itemCount}
            </Benefit>
            <Benefit icon={<AssetImage value="icon.custom.zolt.walletZolt" height={24} />}>
              {texts.itemWallet}
            </Benefit>
            <Benefit icon={<Icon symbol="zqicon-store-checkmark" size="medium" colorName="colorBrand500" />}>
              {texts.itemShop}
            </Benefit>
          </ItemsContainer>
          <Button.Primary
            expanded
            text={texts.button}
            accessibilityLabel={texts.acessible.button}
            style={look}
            onTap={register}
            {...addTestId(ids.buttonRegisterOrSignIn)}
          />
        </>
      )}
    </Card.ZoltBanner>
  );
}

const Coin = styled(AssetImage)({ position: 'absolute', top: -20, right: -6, height: 64 });
const ContainerHeaderTop = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  paddingRight: 56,
});
const TextTitle = styledText('xxMedium', 'bold', ({ color }) => ({
  flex: 1,
  color: color.zolt.neutral.dark,
}));
const ItemsContainer = styled(View)({ gap: 12 });
const Line = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 12 });
const TextItem = styledText('small', 'regular', ({ color }) => ({ flex: 1, color: color.zolt.neutral.dark }));
