import { Text } from 'react-native';
import { Scroll } from '~/app/components/layout';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { ExchangeConditions, ReturnPicture } from './exchangeConditions';
import { CancellationTitle } from './pieces';

/** How products are exchanged or returned. */
export function InfoChangeReturn() {
  const { title3, freeProduct } = Localized.strings.cancellationOrder.infoChangeReturn;
  const { color, spacing } = useTheme();
  return (
    <Scroll style={{ backgroundColor: color.white }} contentContainerStyle={{ padding: spacing.gutter }}>
      <ReturnPicture />
      <CancellationTitle text={title3} center>
        <Free>{`\n${freeProduct}`}</Free>
      </CancellationTitle>
      <ExchangeConditions />
    </Scroll>
  );
}

const Free = styled(Text)(({ color }) => ({ color: color.success }));
