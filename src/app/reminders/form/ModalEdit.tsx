import { useState } from 'react';
import { View } from 'react-native';
import { HorizontalCarousel } from '~/app/catalogue/shared';
import { Button } from '~/app/components/button';
import { Loading } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { ModalBottomComponent } from '~/app/components/modal';
import { Placeholder } from '~/app/components/placeholder';
import { Thumbnail } from '~/app/components/thumbnail';
import { Touchable } from '~/app/components/touchable';
import { H4 } from '~/app/components/typography';
import type { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import type { ReminderLook, ReminderLooks } from '../state/Reminder';

interface LookItemProps {
  option: ReminderLook;
  selected: boolean;
  onTap: () => void;
  children: React.ReactNode;
}

const LookItem = ({ option, selected, onTap, children }: LookItemProps) => (
  <Frame
    accessibilityRole="radio"
    aria-checked={selected}
    accessibilityLabel={option.label ?? undefined}
    selected={selected}
    onPress={onTap}
  >
    {children}
  </Frame>
);

interface ModalEditProps {
  visible: boolean;
  onClose: () => void;
  options: ReturnType<typeof useQuery<'reminder-options'>>;
  selectedOptions: ReminderLooks;
  onSave: (looks: ReminderLooks) => void;
}

/** Lets the customer give the medicine its colour and shape. */
export function ModalEdit({ visible, onClose, options, selectedOptions, onSave }: ModalEditProps) {
  const { data, loading, error, retry } = options;
  const [color, setColor] = useState(selectedOptions.color);
  const [aspect, setAspect] = useState(selectedOptions.aspect);
  const { reminder, general } = Localized.strings;
  const theme = useTheme();
  const { colors, aspects } = data?.reminderOptions ?? {};
  const isChosen = (option: ReminderLook, chosen?: ReminderLook | null) => option.value === chosen?.value;
  const save = () => {
    onSave({ color: toLook(color), aspect: toLook(aspect) });
    onClose();
  };
  return (
    <ModalBottomComponent isVisible={visible} onClose={onClose}>
      <LoadingState loading={loading} error={error} data={Boolean(data)}>
        <LoadingState.Shimmer>
          <Loading />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={() => void retry()} />
        </LoadingState.ErrorPlaceholder>
        <H4>{reminder.editModal.titleColor}</H4>
        <HorizontalCarousel
          noPaddingHorizontal
          data={colors}
          keyExtractor={({ id }) => `color${id}`}
          renderItem={({ item }) => (
            <LookItem option={item} selected={isChosen(item, color)} onTap={() => setColor(item)}>
              <Dot style={{ backgroundColor: item.value }} />
            </LookItem>
          )}
        />
        <H4>{reminder.editModal.titleType}</H4>
        <HorizontalCarousel
          noPaddingHorizontal
          data={aspects}
          keyExtractor={({ id }) => `aspect${id}`}
          renderItem={({ item }) => (
            <LookItem option={item} selected={isChosen(item, aspect)} onTap={() => setAspect(item)}>
              <Thumbnail
                size="small"
                img={{ uri: item.value }}
                tintColor={color?.value ?? theme.color.grayLight}
              />
            </LookItem>
          )}
        />
        <Button.Primary expanded text={general.save} onTap={save} />
      </LoadingState>
    </ModalBottomComponent>
  );
}

/** An option without what only the list needs. */
const toLook = (option?: ReminderLook | null) => option && { value: option.value, label: option.label };

const Frame = styled(Touchable)<{ selected: boolean }>(({ border, color, iconSize }, { selected }) => ({
  width: iconSize.medium * 2,
  height: iconSize.medium * 2,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: color.white,
  borderRadius: border.radiusLarge * 1.5,
  borderWidth: selected ? border.width * 2 : border.width,
  borderColor: selected ? color.primary : color.grayLight,
}));
const Dot = styled(View)({ width: 24, height: 24, borderRadius: 12 });
