import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text, View } from 'react-native';
import { useClosePage } from '~/app/core/navigation';
import { AppPageNavigationType, type PageOptions } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { TouchableOpacityIcon } from '../touchable';

export const PrivacyNoticeOptions: PageOptions = {
  name: 'PrivacyNotice',
  navigation: AppPageNavigationType.Overlay,
};

const ContainerPrivacyNotice = styled(View)({
  marginTop: -tokens.fontSizeNano,
  backgroundColor: tokens.colorBackgroundWhite,
});

const WrapperTitleAndButtonClose = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  paddingBottom: tokens.fontSizeMedium,
});

const text = { fontFamily: tokens.fontFamilyGlobal } as const;

const Title = styled(Text)({
  ...text,
  flexGrow: 1,
  flexShrink: 1,
  textAlign: 'center',
  color: tokens.colorBackgroundBlack,
  fontWeight: tokens.fontWeightBold,
  fontSize: tokens.fontSizeTiny,
  lineHeight: 22,
});

const ContentText = styled(Text)({
  ...text,
  color: tokens.colorContent700,
  fontWeight: tokens.fontWeightRegular,
  fontSize: tokens.fontSizeMicro,
  lineHeight: tokens.fontSizeSmall,
});

const BoldText = styled(ContentText)({ fontWeight: tokens.fontWeightBold });

/** How a subscription uses the customer's data. */
export function PrivacyNotice() {
  const { title, content, privacyPolicy } = Localized.strings.subscriptions.privacyNotice;
  const close = useClosePage();
  return (
    <ContainerPrivacyNotice testID="privacy-notice">
      <WrapperTitleAndButtonClose testID="privacy-notice-wrapper-title-and-button-close">
        <Title role="heading">{title}</Title>
        <TouchableOpacityIcon
          accessibilityLabel={Localized.strings.general.close}
          testID="privacy-notice-button-close"
          onPress={close}
        >
          <Icon symbol="zqicon-dismiss" size="large" color={tokens.colorContent500} />
        </TouchableOpacityIcon>
      </WrapperTitleAndButtonClose>
      <View testID="privacy-notice-view-content">
        <ContentText>
          {content}
          <BoldText>{privacyPolicy}</BoldText>
        </ContentText>
      </View>
    </ContainerPrivacyNotice>
  );
}
PrivacyNotice.options = PrivacyNoticeOptions;
