import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';

interface HelpRowProps {
  icon: string;
  title: string;
  onPress: () => void;
  testID: string;
  titleTestID?: string;
}

/** A row that leads on to some help. */
export const HelpRow = ({ icon, title, titleTestID, ...row }: HelpRowProps) => (
  <Row {...row}>
    <Icon symbol={icon} size="medium" color={tokens.colorSubscription500} />
    <Label fontWeight={tokens.fontWeightBold} style={{ flex: 1 }} testID={titleTestID}>
      {title}
    </Label>
    <Icon symbol="zqicon-chevron-right" size="medium" color={tokens.colorSubscription500} />
  </Row>
);

const Row = styled(Touchable)({ flexDirection: 'row', alignItems: 'center', columnGap: 16, minHeight: 56 });
