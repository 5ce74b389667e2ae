import { Pressable, ScrollView, View } from 'react-native';
import { Icon } from '../icon/Icon';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import type { SelectOption } from './options';

const NOT_FOUND = 'Não foi encontrado nenhum resultado.';

interface OptionMenuProps {
  inputValue: SelectOption;
  optionsList: readonly SelectOption[];
  isOpen: boolean;
  handleOptionClick: (value: string, label: string) => void;
}

export function OptionMenu({ inputValue, optionsList, isOpen, handleOptionClick }: OptionMenuProps) {
  if (!isOpen) return null;
  return (
    <OptionList keyboardShouldPersistTaps="handled" nestedScrollEnabled>
      {optionsList.length === 0 && (
        <OptionItem isNotFound disabled accessibilityLabel={NOT_FOUND}>
          <LabelItemNotFould>{NOT_FOUND}</LabelItemNotFould>
        </OptionItem>
      )}
      {optionsList.map(({ value, label }) => {
        const isChosen = label === inputValue.label;
        return (
          <OptionItem
            key={value}
            role="option"
            aria-selected={isChosen}
            accessibilityLabel={value}
            hitSlop={4}
            onPress={() => handleOptionClick(value, label)}
          >
            <LabelItem numberOfLines={1} ellipsizeMode="tail">
              {label}
            </LabelItem>
            {isChosen && (
              <IConCheckmark>
                <Icon symbol="zqicon-checkmark" size="medium" colorName="colorBrandPure" />
              </IConCheckmark>
            )}
          </OptionItem>
        );
      })}
    </OptionList>
  );
}

const OptionList = styled(ScrollView)(theme => ({
  position: 'absolute',
  top: '100%',
  width: 220,
  maxHeight: 240,
  zIndex: 999,
  backgroundColor: theme.colorNeutralWhite,
  borderWidth: theme.borderWidthHairline,
  borderColor: theme.colorNeutralLightest,
  borderRadius: theme.borderRadiusRounded,
}));

const OptionItem = styled(Pressable)<{ isNotFound?: boolean }>((theme, { isNotFound }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  alignItems: 'center',
  borderRadius: theme.borderRadiusRounded,
  padding: 8,
  minHeight: isNotFound ? undefined : theme.spacingStackMedium,
  marginVertical: 4,
  marginHorizontal: 8,
  zIndex: 999,
}));

const LabelItem = styled(BasicText)(theme => ({
  flex: 1,
  color: theme.colorBackground900,
  textAlign: 'left',
}));

const LabelItemNotFould = styled(BasicText)(theme => ({
  color: theme.colorBackground900,
  textAlign: 'left',
}));

const IConCheckmark = styled(View)({ flexShrink: 0 });
