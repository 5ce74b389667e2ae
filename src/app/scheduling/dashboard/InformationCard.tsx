import { BRAND_TOKENS } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { DividerGray } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { Body, BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { CardMoment } from '../details/bookingTexts';
import { DashboardCard } from './DashboardCard';

interface InformationCardProps {
  title: string;
  cardMoment: CardMoment;
  date: string;
  local?: string | null;
  address?: string;
  city: string;
  onPressMore: () => void;
  onPressCancel: () => void;
  isCancelling?: boolean;
}

const Block = styled(View)(({ spacing }) => ({ padding: spacing.medium }));
const Row = styled(View)(({ spacing }) => ({ flexDirection: 'row', gap: spacing.small }));
const Actions = styled(Row)(({ spacing }) => ({ padding: spacing.small }));
const Half = styled(View)({ flex: 1 });

const FUTURE = BRAND_TOKENS.colorFeedbackPositivePure;

/** A booking in short. */
export const InformationCard = memo(function InformationCard(props: InformationCardProps) {
  const { title, cardMoment, date, local, address, city, onPressMore, onPressCancel, isCancelling } = props;
  const { showDetails } = Localized.strings.general;
  return (
    <DashboardCard>
      <Block>
        <BodyBold style={{ fontSize: 16, lineHeight: 22 }}>{title}</BodyBold>
        <Body noGutter type="gray" style={cardMoment === 'future' && { color: FUTURE }}>
          {date}
        </Body>
      </Block>
      <DividerGray />
      <Block>
        <Row>
          <AssetImage value="icon.schedule.logo" size="xsmall" />
          <View style={{ flex: 1 }}>
            <BodyBold noGutter>{local}</BodyBold>
            <Body noGutter type="gray">
              {address}
            </Body>
            <Body noGutter type="gray">
              {city}
            </Body>
          </View>
        </Row>
      </Block>
      <DividerGray />
      <Actions>
        <Half>
          <Button.Secondary
            onlyText
            expanded
            text={showDetails}
            accessibilityLabel={`${showDetails}: ${title}, ${date}`}
            onTap={onPressMore}
          />
        </Half>
        {cardMoment === 'future' && (
          <Half>
            <Button.Bottomsheet
              expanded
              text={Localized.strings.general.cancel}
              accessibilityLabel={`${Localized.strings.general.cancel}: ${title}, ${date}`}
              loading={isCancelling}
              onTap={onPressCancel}
            />
          </Half>
        )}
      </Actions>
    </DashboardCard>
  );
});

export const InformationCardShimmer = () => (
  <DashboardCard>
    <Shimmer>
      <Block style={{ gap: 8 }}>
        <Shimmer.Text width="50%" />
        <Shimmer.Text width="30%" />
        <Shimmer.Text width="70%" />
      </Block>
      <DividerGray />
      <Block>
        <Row>
          <Shimmer.Icon width={25} />
          <View style={{ flex: 1, gap: 8 }}>
            <Shimmer.Text width="60%" />
            <Shimmer.Text width="60%" />
          </View>
        </Row>
      </Block>
      <DividerGray />
      <Block>
        <Row>
          <Half>
            <Shimmer.Text width="70%" />
          </Half>
          <Half>
            <Shimmer.Text width="70%" />
          </Half>
        </Row>
      </Block>
    </Shimmer>
  </DashboardCard>
);
