import { memo, type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable, type TouchableProps } from '~/app/components/touchable';
import { Body, BodyBold } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface ScheduleTabSectionListProps {
  leftSectionName: string;
  rightSectionName: string;
  leftSectionDescription?: string;
  rightSectionDescription?: string;
  /** Whether name and description stand above the section. */
  hasLeftInfoTab?: boolean;
  hasRightInfoTab?: boolean;
  renderLeftSection: () => ReactNode;
  renderRightSection: () => ReactNode;
  onPressLeftTouchable?: () => void;
  onPressRightTouchable?: () => void;
}

const Bar = styled(View)(({ border, color, spacing }) => ({
  flexDirection: 'row',
  marginBottom: spacing.large,
  borderRadius: border.radiusLarge,
  backgroundColor: color.global.neutral.lightest,
}));

const Tab = styled(Touchable)<{ isActive: boolean }>(({ border, color }, { isActive }) => ({
  flex: 1,
  minHeight: 44,
  alignItems: 'center',
  justifyContent: 'center',
  paddingVertical: 8,
  borderRadius: border.radiusLarge,
  backgroundColor: isActive ? color.brand.lightest : color.global.neutral.lightest,
}));

const TabName = styled(Text)<{ isActive: boolean }>(({ color, redesignTheme }, { isActive }) => ({
  textAlign: 'center',
  fontFamily: redesignTheme.fontFamily.primarySemiBold,
  fontSize: redesignTheme.fontSize.medium,
  color: isActive ? color.brand.pure : color.black,
}));

const TabInfo = styled(View)(({ spacing }) => ({ marginBottom: spacing.medium }));

/** Keeps the room of a section's name and description. */
export const TabInfoShimmer = () => (
  <Shimmer>
    <TabInfo aria-hidden style={{ opacity: 0 }}>
      <BodyBold noGutter> </BodyBold>
      <Body noGutter> </Body>
    </TabInfo>
  </Shimmer>
);

interface TabOptionProps extends Pick<TouchableProps, 'accessible' | 'accessibilityLabel' | 'testID'> {
  handleTabChange: () => void;
  isActive: boolean;
  sectionName: string;
}

const TabOption = memo(function TabOption(props: TabOptionProps) {
  const { handleTabChange, isActive, sectionName, ...access } = props;
  return (
    <Tab
      {...access}
      isActive={isActive}
      accessibilityRole="tab"
      aria-selected={isActive}
      onPress={handleTabChange}
    >
      <TabName isActive={isActive}>{sectionName}</TabName>
    </Tab>
  );
});

/** Two sections, of which a switch shows one. */
export function ScheduleTabSectionList(props: ScheduleTabSectionListProps) {
  const [isLeft, setLeft] = useState(true);
  const { leftSectionName, rightSectionName, leftSectionDescription, rightSectionDescription } = props;
  const { buttonLeftTab, buttonRightTab } = Localized.strings.automationTestId.scheduling;
  const name = isLeft ? leftSectionName : rightSectionName;
  const description = isLeft ? leftSectionDescription : rightSectionDescription;
  return (
    <View style={{ flex: 1 }}>
      <Bar role="tablist">
        <TabOption
          {...addTestId(buttonLeftTab)}
          isActive={isLeft}
          sectionName={leftSectionName}
          handleTabChange={() => {
            setLeft(true);
            props.onPressLeftTouchable?.();
          }}
        />
        <TabOption
          {...addTestId(buttonRightTab)}
          isActive={!isLeft}
          sectionName={rightSectionName}
          handleTabChange={() => {
            setLeft(false);
            props.onPressRightTouchable?.();
          }}
        />
      </Bar>
      {(isLeft ? props.hasLeftInfoTab : props.hasRightInfoTab) && (
        <TabInfo>
          <BodyBold noGutter role="heading">
            {name}
          </BodyBold>
          {description && (
            <Body noGutter type="gray">
              {description}
            </Body>
          )}
        </TabInfo>
      )}
      {isLeft ? props.renderLeftSection() : props.renderRightSection()}
    </View>
  );
}
