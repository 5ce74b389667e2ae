import { Announced } from '@zq-bc/design-system';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body } from '~/app/components/typography';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import { PurchaseProvider } from './PurchaseProvider';

/** Says beside the button why there is no order yet, until the customer has done something about it. */
export function PurchaseNotice() {
  const message = useContainer(PurchaseProvider, state => state.objection?.message);
  const { height } = useWindowDimensions();
  if (!message) return null;
  return (
    <Announced>
      <Notice>
        <AssetImage value="icon.custom.warning" size="xsmall" />
        {/* In large letters it leaves room for what it asks to be looked at, and for the button. */}
        <ScrollView style={{ maxHeight: height / 3 }}>
          <Body>{message}</Body>
        </ScrollView>
      </Notice>
    </Announced>
  );
}

const Notice = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: spacing.small,
  paddingHorizontal: spacing.gutter,
  paddingVertical: spacing.regular,
  backgroundColor: color.warning2,
}));
