import { BRAND_TOKENS } from '@zq-bc/design-system';
import { memo, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { BodyBold } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface ScheduleDetailItemProps {
  title: string;
  icon: string;
  /** The icon's colour; see `AssetImage`. */
  type?: string;
  children?: ReactNode;
}

const TitleRow = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.small,
}));

/** A fact about a booking: an icon and its title, and what there is to say below them. */
export const ScheduleDetailItem = memo(function ScheduleDetailItem(props: ScheduleDetailItemProps) {
  const { title, icon, type, children } = props;
  return (
    <View>
      <TitleRow>
        <AssetImage value={icon} type={type} size="xsmall" />
        <BodyBold noGutter style={{ flexShrink: 1 }}>
          {title}
        </BodyBold>
      </TitleRow>
      {children}
    </View>
  );
});

/** What a fact says, in line with its title. */
export const DetailText = styled(Text)<{ isMoment?: boolean }>(
  ({ color, fontFamily, spacing }, { isMoment }) => ({
    marginTop: spacing.small,
    marginLeft: 32,
    fontFamily: isMoment ? fontFamily.OpenSans.medium : fontFamily.OpenSans.regular,
    fontSize: 14,
    lineHeight: 20,
    color: isMoment ? BRAND_TOKENS.colorFeedbackPositivePure : color.gray,
  }),
);
