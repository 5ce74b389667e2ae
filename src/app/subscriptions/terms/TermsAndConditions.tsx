import { Icon, TitleFocus, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { openAddress } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SafeRoom } from '~/app/components/foot-room';
import { Scroll } from '~/app/components/layout';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';

const testID = 'terms-and-conditions';

const getTexts = () => Localized.strings.subscriptions.termsAndConditions;

interface TextProps {
  children?: ReactNode;
  testID?: string;
}

const SectionTitle = (props: TextProps) => (
  <Label
    role="heading"
    fontWeight={tokens.fontWeightBold}
    fontSize={tokens.fontSizeTiny}
    style={{ marginBottom: 16 }}
    {...props}
  />
);
const Paragraph = (props: TextProps) => (
  <Label fontColor={tokens.colorContent700} style={{ marginBottom: 16 }} {...props} />
);
const Strong = ({ isAccent, ...props }: TextProps & { isAccent?: boolean; onPress?: () => void }) => (
  <Label
    fontWeight={tokens.fontWeightBold}
    fontColor={isAccent ? tokens.colorSubscription500 : tokens.colorContent700}
    {...props}
  />
);

function Terms({ testID: id }: { testID: string }) {
  const { title, content } = getTexts().termsAndConditions;
  return (
    <View testID={id}>
      <SectionTitle>{title}</SectionTitle>
      {content.map(text => (
        <Paragraph key={text}>{text}</Paragraph>
      ))}
    </View>
  );
}

function Advantages({ testID: id }: { testID: string }) {
  const { title, subTitle, content, exclusiveService } = getTexts().advantages;
  return (
    <View testID={id}>
      <SectionTitle testID={`${id}-title`}>{title}</SectionTitle>
      <View testID={`${id}-content`}>
        <Paragraph>{subTitle}</Paragraph>
        {content.map(advantage => (
          <Paragraph key={advantage.title}>
            <Strong>{advantage.title}: </Strong>
            {advantage.description}
          </Paragraph>
        ))}
      </View>
      <Paragraph testID={`${id}-exclusive-service`}>
        <Strong>{exclusiveService.title}: </Strong>
        {exclusiveService.content} <Strong isAccent>{exclusiveService.email}</Strong>,{' '}
        {exclusiveService.openingHours}
      </Paragraph>
    </View>
  );
}

function FrequencyAndPeriod({ testID: id }: { testID: string }) {
  const { title, subTitle, content } = getTexts().frequencyAndPeriod;
  return (
    <View testID={id}>
      <SectionTitle testID={`${id}-title`}>{title}</SectionTitle>
      <Paragraph testID={`${id}-subTitle`}>{subTitle}</Paragraph>
      <View testID={`${id}-content`} style={{ marginBottom: 16 }}>
        <Paragraph>
          <Strong>{content.title}</Strong>
        </Paragraph>
        {content.descriptions.map(text => (
          <Label key={text} fontColor={tokens.colorContent700}>{`•  ${text}`}</Label>
        ))}
      </View>
    </View>
  );
}

function CommercialConditions({ testID: id }: { testID: string }) {
  const { title, content } = getTexts().commercialConditions;
  return (
    <View testID={id}>
      <SectionTitle>{title}</SectionTitle>
      {content.map((condition, index) => (
        <Paragraph key={condition.description}>
          {condition.title && <Strong>{condition.title}: </Strong>}
          {condition.description}
          {condition.link && <ConditionLink address={condition.link} testID={`${id}-link-${index}`} />}
        </Paragraph>
      ))}
    </View>
  );
}

function ConditionLink({ address, testID: id }: { address: string; testID: string }) {
  const open = () => openAddress(address);
  return (
    <>
      {' '}
      <Label
        role="link"
        fontWeight={tokens.fontWeightBold}
        fontColor={tokens.colorSubscription500}
        onPress={open}
        testID={id}
      >
        {address.replace(/^https?:\/\//, '')}
      </Label>
    </>
  );
}

/** What customers agree to when they subscribe. */
export function TermsAndConditions() {
  const close = useClosePage();
  const { bottom } = useSafeAreaInsets();
  const { pageTitle, aggrement } = getTexts();
  return (
    <SafeRoom edges={['top']} style={{ flex: 1 }}>
      <Sheet>
        <Header testID={`${testID}-container`}>
          <TitleFocus>
            <Label
              role="heading"
              fontWeight={tokens.fontWeightBold}
              fontSize={tokens.fontSizeTiny}
              fontColor={tokens.colorBackgroundBlack}
              style={{ flex: 1, marginLeft: 60, textAlign: 'center' }}
              testID={`${testID}-title`}
            >
              {pageTitle}
            </Label>
          </TitleFocus>
          <TouchableOpacityIcon
            accessibilityLabel={Localized.strings.general.close}
            onPress={close}
            testID={`${testID}-button-close`}
          >
            <Icon symbol="zqicon-dismiss" size="large" color={tokens.colorContent500} />
          </TouchableOpacityIcon>
        </Header>
        <Scroll contentContainerStyle={{ padding: 16, paddingBottom: 16 + bottom }}>
          <Terms testID={`${testID}-terms`} />
          <Advantages testID={`${testID}-advantages`} />
          <FrequencyAndPeriod testID={`${testID}-frequency-and-period`} />
          <CommercialConditions testID={`${testID}-commercial-conditions`} />
          <Label
            fontWeight={tokens.fontWeightBold}
            style={{ marginBottom: 40 }}
            testID={`${testID}-aggrement`}
          >
            {aggrement}
          </Label>
        </Scroll>
      </Sheet>
    </SafeRoom>
  );
}

const Sheet = styled(View)({
  flex: 1,
  marginTop: 22,
  overflow: 'hidden',
  borderTopLeftRadius: 14,
  borderTopRightRadius: 14,
  backgroundColor: tokens.colorBackgroundWhite,
});
const Header = styled(View)(({ cssShadow }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: 8,
  paddingRight: 16,
  zIndex: 1,
  backgroundColor: tokens.colorBackgroundWhite,
  boxShadow: cssShadow.default.both.boxShadow,
}));
