import { useState } from 'react';
import { Text, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ScheduleEmptyInformation } from '../../components';

interface ScheduleNumberOfSelectedProps {
  /** The largest number on offer */
  numberOfSchedule?: number;
  numberSelected: (number: number) => void;
}

/** For how many people the booking is. */
export function ScheduleNumberOfSelected({
  numberOfSchedule,
  numberSelected,
}: ScheduleNumberOfSelectedProps) {
  const [selected, setSelected] = useState(0);
  if (!numberOfSchedule)
    return (
      <ScheduleEmptyInformation
        info={Localized.strings.scheduleFlow.components.scheduleNumberOfSelected.empty}
      />
    );
  return (
    <Row role="radiogroup">
      {Array.from({ length: numberOfSchedule }, (_, index) => index + 1).map(number => (
        <Box
          key={number}
          accessibilityRole="radio"
          aria-checked={number === selected}
          accessibilityLabel={String(number)}
          isSelected={number === selected}
          onPress={() => {
            setSelected(number);
            numberSelected(number);
          }}
        >
          <Label isSelected={number === selected}>{number}</Label>
        </Box>
      ))}
    </Row>
  );
}

const Row = styled(View)({ flexDirection: 'row', flexWrap: 'wrap' });

const Box = styled(Touchable)<{ isSelected: boolean }>(
  ({ border, buttonHeight, color, spacing }, { isSelected }) => ({
    width: buttonHeight.xxLarge,
    height: buttonHeight.xxLarge,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: spacing.xLarge,
    marginRight: spacing.small,
    borderWidth: border.width,
    borderRadius: border.radiusMedium,
    borderColor: isSelected ? color.brand.pure : color.gray,
    backgroundColor: isSelected ? color.brand.pure : color.white,
  }),
);

const Label = styled(Text)<{ isSelected: boolean }>(({ color, fontFamily, fontSize }, { isSelected }) => ({
  color: isSelected ? color.white : color.grayXDark,
  fontFamily: fontFamily.primary.bold,
  fontSize: fontSize.large,
}));
