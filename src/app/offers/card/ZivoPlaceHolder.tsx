import { useWindowDimensions, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Body, BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

/** Tells guests that a login brings them offers. */
export function ZivoPlaceHolder({ onTap }: { onTap: () => void }) {
  const isHigh = useWindowDimensions().height > 600;
  const { loginZivo, zivoTitle, zivoButton } = Localized.strings.home;
  return (
    <View style={{ alignSelf: 'stretch' }}>
      <Row>
        <View style={{ flex: 1 }}>
          <Body style={isHigh ? { fontSize: 14, lineHeight: 19 } : { fontSize: 11, lineHeight: 14 }}>
            {loginZivo}
          </Body>
          <BodyBold style={{ fontSize: 16, lineHeight: 22 }}>{zivoTitle}</BodyBold>
        </View>
        <AssetImage value="icon.custom.zivoHomeImage" size="medium" />
      </Row>
      <VSeparator />
      <Button.ZivoHome expanded text={zivoButton} onTap={onTap} />
    </View>
  );
}

const Row = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.medium,
}));
