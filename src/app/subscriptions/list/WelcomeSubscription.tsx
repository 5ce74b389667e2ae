import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';

const { HELLO_SUBSCRIPTION, TO_ACCOMPANY } = PAGES_CONSTANTS.MY_SUBSCRIPTION.COMPONENTS.WELCOME_SUBSCRIPTION;

const formatName = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();

/** Greets the customer above their subscriptions. */
export const WelcomeSubscription = ({ userName = '', testID }: { userName?: string; testID: string }) => (
  <Banner testID={`${testID}-wrapper`}>
    <Texts>
      <Title role="heading" testID={`${testID}-title`}>
        {`${HELLO_SUBSCRIPTION} ${formatName(userName)}`}
      </Title>
      <Label testID={`${testID}-subtitle`}>{TO_ACCOMPANY}</Label>
    </Texts>
    <Picture>
      <AssetImage value="image.subscription.welcome" style={{ width: '100%' }} />
    </Picture>
  </Banner>
);

const Banner = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 132,
  marginBottom: 24,
  borderRadius: 8,
  backgroundColor: tokens.colorSubscription100,
  overflow: 'hidden',
});
const Texts = styled(View)({ width: '60%', rowGap: 8, padding: 16 });
const Title = styled(Label)({ fontSize: tokens.fontSizeTiny, fontWeight: tokens.fontWeightBold });
const Picture = styled(View)({ width: '40%', paddingRight: 12 });
