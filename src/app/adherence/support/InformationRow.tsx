import { Icon } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Body } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

/** A text beside its badge. */
export const InformationRow = ({ icon, text }: { icon: string; text: string }) => (
  <Row>
    <Badge>
      <Icon symbol={icon} size="medium" colorName="colorBrand500" />
    </Badge>
    <Body style={{ flex: 1 }}>{text}</Body>
  </Row>
);

const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 16 });
const Badge = styled(View)(({ color }) => ({
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 20,
  backgroundColor: color.adherence.brand200,
}));
