import { BRAND_TOKENS } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { getServiceTypeInfo } from '../components';
import { DashboardCard } from './DashboardCard';

interface SchedulesCardProps {
  /** A type of services, or for whom a booking is */
  cardType: string;
  isActive: boolean;
  onPress: () => void;
}

const OFF = BRAND_TOKENS.colorContent300;

const Row = styled(Touchable)<{ isTall: boolean }>(({ spacing }, { isTall }) => ({
  minHeight: 72,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.medium,
  paddingHorizontal: spacing.medium,
  paddingVertical: isTall ? spacing.large : spacing.medium,
}));

/** A choice of a booking: what, or for whom. */
export const SchedulesCard = memo(function SchedulesCard({
  cardType,
  isActive,
  onPress,
}: SchedulesCardProps) {
  const info = getServiceTypeInfo(cardType);
  if (!info) return null;
  const subtitle = isActive ? info.subtitle : Localized.strings.schedule.dashboard.soon;
  const off = isActive ? undefined : OFF;
  return (
    <DashboardCard>
      <Row
        isTall={!subtitle}
        disabled={!isActive}
        onPress={onPress}
        {...addTestId(Localized.strings.automationTestId.scheduling.cardServiceType(info.title))}
      >
        <AssetImage value={info.icon} type={off} size="xsmall" />
        <View style={{ flex: 1 }}>
          <BodyBold noGutter style={{ color: off ?? hues.ink }}>
            {info.title}
          </BodyBold>
          {subtitle && (
            <Body noGutter type="gray" style={off && { color: off }}>
              {subtitle}
            </Body>
          )}
        </View>
        <AssetImage value="icon.custom.schedule.chevronSchedulesCard" type={off} size="xsmall" />
      </Row>
    </DashboardCard>
  );
});

export const SchedulesCardShimmer = () => (
  <DashboardCard>
    <Shimmer style={{ minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 }}>
      <Shimmer.Icon width={25} />
      <View style={{ flex: 1 }}>
        <Shimmer.Text width="70%" />
        <Shimmer.Separator />
        <Shimmer.Text width="40%" />
      </View>
    </Shimmer>
  </DashboardCard>
);
