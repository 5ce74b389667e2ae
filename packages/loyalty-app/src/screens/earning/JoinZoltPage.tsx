import { useColumn } from '@zq-bc/design-system';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { getImageUrl } from '../../core/formats';
import { navigate } from '../../core/navigation';
import { ErrorApi } from '../../kit/ErrorApi';
import { HtmlContent } from '../../kit/HtmlContent';
import { ImageCustom } from '../../kit/ImageCustom';
import { MessageBar } from '../../kit/MessageBar';
import { scene } from '../../kit/picture';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { styled, useThemeContext } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { type ContentPartner, useInsitutional } from '../../providers/InstitutionalProvider';
import { Page } from '../../routes/Page';
import { partnersInfo } from './partnerGroups';
import { partnerLabel } from './partnerLabel';

const Head = scene('wallet', 'plus');

/** The partners as the programme's editors present them */
export function JoinZoltPage() {
  const { greys, partners: partnerColors, brands } = useThemeContext().theme.colorsZolt;
  const { width } = useColumn();
  const { analyticsZQEvent } = useAnalytics();
  const { institutionalJoin, getInstitutionalJoin } = useInsitutional();
  const { title, subTitle, partner: partners = [] } = institutionalJoin?.junteZolt?.partners ?? {};

  const [hasAsked, setHasAsked] = useState(false);

  const load = useCallback(() => {
    setHasAsked(false);
    void getInstitutionalJoin().then(() => setHasAsked(true));
  }, [getInstitutionalJoin]);
  useEffect(() => {
    if (!institutionalJoin) load();
  }, [institutionalJoin, load]);

  function open(partner: object, eventCategory: string, eventLabel: string) {
    void analyticsZQEvent('interaction', {
      screenName: '/zolt/juntar-zolt',
      eventCategory,
      eventAction: 'clicou',
      eventLabel,
    });
    navigate('PartnerDetail', { partner });
  }

  return (
    <Page title="Juntar zolt">
      <View style={{ alignItems: 'center', backgroundColor: brands.primaryLight }}>
        <Head width={width} height={(width * 226) / 360} />
      </View>
      <View style={{ gap: 8, padding: 16 }}>
        <Text type="h3" role="heading" aria-level={2}>
          {title || 'Ganhe pontos fazendo suas compras nas grandes marcas'}
        </Text>
        {subTitle ? (
          <HtmlContent html={subTitle} style={{ fontSize: 20 }} />
        ) : (
          <Text>
            Cada parceiro tem um jeito único para ganhar zolt. Selecione o parceiro para saber mais detalhes
            sobre como ganhar zolt.
          </Text>
        )}
      </View>
      {hasAsked && !institutionalJoin && <ErrorApi hasButton buttonAction={load} />}
      <Grid>
        {partners.map((partner, index) => (
          <GridItem
            // biome-ignore lint/suspicious/noArrayIndexKey: they have nothing else that is always there
            key={index}
            partner={partner}
            side={width / 2 - 24}
            onPress={() =>
              open(partner, 'marcas_participantes', partnerLabel(partner.linkUrl ?? partner.title))
            }
          />
        ))}
      </Grid>
      <MessageBar
        status="neutral"
        icon="gift"
        iconColor={greys.grey8}
        text="Transfira seus pontos Bexo para a Zolt. 1 ponto Bexo = 1 zolt"
        showIconNavigation
        style={{ backgroundColor: partnerColors.bexoBlue }}
        onPress={() => open(partnersInfo.BEXO, 'transfira_pontos', 'transferir_vunn')}
      />
    </Page>
  );
}

interface GridItemProps {
  partner: ContentPartner;
  side: number;
  onPress: () => void;
}

function GridItem({ partner, side, onPress }: GridItemProps) {
  const { productsUrl } = useApiConfig().config;
  const { title, imageLink, zoltValueTitle, zoltValueSubtitle } = partner;
  const uri = getImageUrl(productsUrl, imageLink);
  return (
    <Touchable
      accessibilityLabel={[title, zoltValueTitle, zoltValueSubtitle].filter(Boolean).join(', ')}
      style={{ width: side }}
      onPress={onPress}
    >
      <LogoBox style={{ height: side }}>
        {uri && (
          <ImageCustom
            source={{ uri }}
            contentFit="contain"
            style={{ width: side / 1.2, height: side / 1.2 }}
          />
        )}
      </LogoBox>
      <RateBox>
        <Text type="headline" bold>
          {zoltValueTitle}
        </Text>
        <Text type="cap1" bold>
          {zoltValueSubtitle}
        </Text>
      </RateBox>
    </Touchable>
  );
}

const Grid = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: 16,
  paddingHorizontal: 16,
  paddingBottom: 24,
});
const LogoBox = styled(View)(theme => ({
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 2,
  borderTopLeftRadius: 8,
  borderTopRightRadius: 8,
  borderColor: theme.colorsZolt.greys.grey2,
}));
const RateBox = styled(View)(theme => ({
  minHeight: 64,
  justifyContent: 'center',
  paddingHorizontal: 16,
  borderWidth: 2,
  borderTopWidth: 0,
  borderBottomLeftRadius: 8,
  borderBottomRightRadius: 8,
  borderColor: theme.colorsZolt.greys.grey2,
}));
