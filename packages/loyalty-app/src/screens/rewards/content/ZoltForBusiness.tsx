/*
 * Shows the programme's page for companies from content that the institutional provider holds. The
 * fetch is awaited only for its end: the content itself arrives through the provider, and the view
 * picks between content, waiting and failure. Content comes first, so a copy that the provider
 * already holds shows at once while it is fetched again. The parts below take plain values and
 * join the picture paths to the base from the API config.
 */
import { useColumn } from '@zq-bc/design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { getImageUrl } from '../../../core/formats';
import { ErrorApi } from '../../../kit/ErrorApi';
import { HtmlContent } from '../../../kit/HtmlContent';
import { ImageCustom } from '../../../kit/ImageCustom';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { Text } from '../../../kit/Text';
import { useThemeContext } from '../../../kit/theme';
import { useApiConfig } from '../../../providers/ApiConfigProvider';
import { type InstitutionalBusiness, useInsitutional } from '../../../providers/InstitutionalProvider';
import { Page } from '../../../routes/Page';
import { InfoCard } from './InfoCard';

/** What the programme offers to companies that want to take part */
export function ZoltForBusiness() {
  const { institutionalZolt2business: content, getInstitutionalZolt2business } = useInsitutional();
  // Starts as true because the first render comes before the effect; with false the error would
  // flash before the fetch had even begun.
  const [isLoading, setIsLoading] = useState(true);

  // Serves both the first fetch and the retry button. Setting the flag again on a retry brings the
  // sticks back in place of the error.
  const load = async () => {
    setIsLoading(true);
    await getInstitutionalZolt2business();
    setIsLoading(false);
  };
  // load is a new function on each render; going through an effect event lets the effect keep an
  // empty dependency list and run once per mount.
  const begin = useEffectEvent(() => void load());
  useEffect(() => begin(), []);

  return (
    <Page title="Zolt para empresas">
      {content ? (
        <Presentation {...content.zoltParaEmpresas} />
      ) : isLoading ? (
        <LoadingSticks />
      ) : (
        <ErrorApi hasButton buttonAction={() => void load()} />
      )}
    </Page>
  );
}

function Presentation({
  title,
  image,
  description,
  cards,
  partner,
}: InstitutionalBusiness['zoltParaEmpresas']) {
  const { productsUrl } = useApiConfig().config;
  const { status } = useThemeContext().theme.colorsZolt;
  return (
    <>
      <View style={{ marginTop: 15, paddingTop: 12, backgroundColor: status.successLight }}>
        <ImageCustom
          banner
          contentFit="contain"
          source={{ uri: getImageUrl(productsUrl, image) }}
          style={{ width: '100%', height: 195 }}
        />
      </View>
      <View style={{ gap: 16, padding: 16 }}>
        <Text type="h3" bold role="heading" aria-level={2}>
          {title}
        </Text>
        <HtmlContent html={description} />
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 }}>
          {cards.map(card => (
            <InfoCard key={card.title} {...card} />
          ))}
        </View>
        <Text type="h4" bold role="heading" aria-level={2}>
          Quem já está com a Zolt
        </Text>
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 }}>
        {partner.map(({ title: name, imageLink }) => (
          <LogoTile key={name} name={name} picture={getImageUrl(productsUrl, imageLink)} />
        ))}
      </View>
    </>
  );
}

function LogoTile({ name, picture }: { name: string; picture?: string }) {
  const { greys } = useThemeContext().theme.colorsZolt;
  // Two tiles fill a row: 48 is the row's own padding (2 × 8) plus the side margins of two tiles
  // (4 × 8). In a column 360 wide a tile is 156, and 156 + 156 + 48 is 360 again. Change the
  // margins or the padding and this number must follow, or the second tile wraps.
  const side = (useColumn().width - 48) / 2;
  // Keeps the logo at 80 for a tile of 156 and scales both together in wider columns.
  const logoSide = (side * 80) / 156;
  return (
    <View style={{ width: side, alignItems: 'center', marginHorizontal: 8, marginBottom: 28 }}>
      <View
        style={{
          width: side,
          height: side,
          alignItems: 'center',
          justifyContent: 'center',
          borderWidth: 2,
          borderRadius: 8,
          borderColor: greys.grey2,
        }}
      >
        <ImageCustom
          imagePartner
          contentFit="contain"
          source={{ uri: picture }}
          style={{ width: logoSide, height: logoSide, borderRadius: 8 }}
        />
      </View>
      <Text type="h3" bold align="center" colorName="grey5" style={{ marginTop: 32 }}>
        {name}
      </Text>
    </View>
  );
}
