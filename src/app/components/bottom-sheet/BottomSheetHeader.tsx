import { TitleFocus } from '@zq-bc/design-system';
import { View } from 'react-native';
import { DividerGray, HBox, VSeparator } from '../layout';
import { Shimmer } from '../shimmer';
import { H1 } from '../typography';
import { BottomSheetSubtitleStyled } from './bottomSheetStyled';

interface BottomSheetHeaderProps {
  title?: string;
  subtitle?: string;
  centerTitle?: boolean;
  /** Sets the title at the row's start. */
  flexStart?: boolean;
  paddingHorizontal?: number;
  hideDivider?: boolean;
}

export function BottomSheetHeader({
  title,
  subtitle,
  flexStart,
  hideDivider,
  ...heading
}: BottomSheetHeaderProps) {
  return (
    <View style={{ alignSelf: 'stretch' }}>
      <VSeparator small />
      <HBox>
        <HBox.Item
          vAlign="center"
          hAlign={flexStart ? 'flex-start' : 'center'}
          style={{ marginHorizontal: 16 }}
        >
          <TitleFocus>
            <H1 center={heading.centerTitle || !flexStart} paddingHorizontal={heading.paddingHorizontal}>
              {title}
            </H1>
          </TitleFocus>
          {subtitle && <BottomSheetSubtitleStyled>{subtitle}</BottomSheetSubtitleStyled>}
        </HBox.Item>
      </HBox>
      <VSeparator small />
      {!hideDivider && <DividerGray />}
    </View>
  );
}

/** Stands in place of the header while its title loads. */
export function BottomSheetHeaderShimmer() {
  return (
    <View style={{ alignItems: 'center' }}>
      <VSeparator />
      <Shimmer.Text height={20} minWidth={60} maxWidth={80} />
      <VSeparator />
      <DividerGray />
    </View>
  );
}
