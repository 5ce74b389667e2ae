import { TAB_ROLE } from '@zq-bc/design-system';
import { type Text, View } from 'react-native';
import type { TabBarProps } from '~/app/components/tab-pages';
import { Touchable } from '~/app/components/touchable';
import { TextNameCase } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

/** The ways to sort what customers say. */
export const RatingsTabBar = ({ titles, index, onSelect }: TabBarProps) => (
  <Bar role="tablist">
    {titles.map((title, position) => {
      const isSelected = position === index;
      return (
        <Label
          key={title}
          role={TAB_ROLE}
          aria-selected={isSelected}
          isSelected={isSelected}
          onPress={() => onSelect(position)}
        >
          <LabelText numberOfLines={1} isSelected={isSelected}>
            {title}
          </LabelText>
        </Label>
      );
    })}
  </Bar>
);

const Bar = styled(View)(theme => ({
  minHeight: 52,
  flexDirection: 'row',
  borderBottomWidth: 1,
  borderBottomColor: theme.color.grayLight,
  backgroundColor: theme.color.white,
}));

const Label = styled(Touchable)<{ isSelected: boolean }>((theme, { isSelected }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 4,
  borderBottomWidth: 2,
  borderBottomColor: isSelected ? theme.color.redesignTheme.brand500 : 'transparent',
}));

const LabelText = styled(TextNameCase as typeof Text)<{ isSelected: boolean }>((theme, { isSelected }) => ({
  color: isSelected ? theme.color.redesignTheme.brand500 : theme.color.gray,
  fontFamily: theme.fontFamily.primary.bold,
  fontSize: 14,
}));
