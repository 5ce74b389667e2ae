import { View } from 'react-native';
import type { TabBarProps } from '~/app/components/tab-pages';
import { Touchable } from '~/app/components/touchable';
import { BodyBold } from '~/app/components/typography';
import { styled, useTheme } from '~/app/core/theme';

/** The two ways to look for a store. */
export function PickUpTabBar({ titles, index, onSelect }: TabBarProps) {
  const { bgButton, content500 } = useTheme().color.buyAndPickUp;
  return (
    <Bar accessibilityRole="tablist">
      {titles.map((title, position) => {
        const isSelected = position === index;
        return (
          <Tab
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: isSelected }}
            aria-selected={isSelected}
            isSelected={isSelected}
            onPress={() => onSelect(position)}
          >
            <BodyBold center style={{ color: isSelected ? bgButton : content500 }}>
              {title}
            </BodyBold>
          </Tab>
        );
      })}
    </Bar>
  );
}

const Bar = styled(View)(({ color }) => ({
  flexDirection: 'row',
  minHeight: 52,
  backgroundColor: color.white,
  boxShadow: `0px 2px 2px ${color.grayLight}`,
  zIndex: 1,
}));
const Tab = styled(Touchable)<{ isSelected: boolean }>(({ color, spacing }, { isSelected }) => ({
  flex: 1,
  justifyContent: 'center',
  padding: spacing.small,
  borderBottomWidth: 3,
  borderBottomColor: isSelected ? color.buyAndPickUp.bgButton : 'transparent',
}));
