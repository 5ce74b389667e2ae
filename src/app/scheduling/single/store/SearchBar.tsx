/*
 * A search field controlled by its parent, which owns the text, while the focus is kept here and
 * colours both the border and the search icon. Typing and clearing go out through the same change
 * callback. The keyboard's search key and the icon share one handler that hides the keyboard and
 * submits.
 */
import { BRAND_TOKENS, fieldNamed, selectOnFocus } from '@zq-bc/design-system';
import { type ComponentRef, type Ref, useState } from 'react';
import { Keyboard, TextInput, type TextInputProps, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { inputValueCss } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';

interface SearchBarProps extends Pick<TextInputProps, 'placeholder' | 'testID'> {
  value: string;
  onValueChange: (text: string) => void;
  /**
   * Called with an empty text too, so the receiver decides whether that counts as a search.
   */
  onSubmitEditing: (text: string) => void;
  /**
   * Lets the parent reach the input itself, for instance to take the focus away.
   */
  textInputRef?: Ref<ComponentRef<typeof TextInput>>;
}

const Frame = styled(View)<{ isFocused: boolean }>(({ border, color, spacing }, { isFocused }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  marginHorizontal: spacing.medium,
  borderWidth: border.width,
  borderRadius: border.radiusMedium,
  borderColor: isFocused ? color.schedule.searchButtonBar : BRAND_TOKENS.colorContent300,
  backgroundColor: color.white,
}));

const Input = styled(TextInput)(theme => ({
  ...inputValueCss(theme),
  flex: 1,
  // Browsers would give it a width of its own.
  minWidth: 0,
  minHeight: theme.fieldHeight,
  paddingLeft: theme.spacing.medium,
}));

/** Takes what to look for, by the keyboard's search key or by its own. */
export function SearchBar({ value, onValueChange, onSubmitEditing, textInputRef, ...field }: SearchBarProps) {
  const [isFocused, setFocused] = useState(false);
  const { color } = useTheme();
  // Sends the `value` prop rather than the text in the keyboard's event, so both ways of
  // submitting give the same result.
  const submit = () => {
    Keyboard.dismiss();
    onSubmitEditing(value);
  };
  // Doesn't submit. The parent learns of it only as a change to '', and must search again itself
  // if it wants to.
  const clear = () => {
    Keyboard.dismiss();
    onValueChange('');
  };
  // The caller's props are spread first, so the ones set after them on the input win.
  return (
    <Frame isFocused={isFocused}>
      <Input
        {...field}
        ref={textInputRef}
        role="searchbox"
        {...fieldNamed(field.placeholder, { ...field, value })}
        placeholderTextColor={color.gray}
        returnKeyType="search"
        value={value}
        onChangeText={onValueChange}
        {...selectOnFocus(() => setFocused(true))}
        onBlur={() => setFocused(false)}
        onSubmitEditing={submit}
      />
      {value !== '' && (
        <TouchableOpacityIcon
          accessibilityLabel={Localized.strings.schedule.registerStep2.searchBar.clear}
          onPress={clear}
        >
          <AssetImage value="icon.custom.schedule.trailing" size="xsmall" />
        </TouchableOpacityIcon>
      )}
      <TouchableOpacityIcon
        accessibilityLabel={Localized.strings.schedule.registerStep2.searchBar.search}
        onPress={submit}
      >
        <AssetImage
          value="icon.schedule.searchSchedule"
          size="xsmall"
          type={isFocused ? color.schedule.searchButtonBar : color.gray}
        />
      </TouchableOpacityIcon>
    </Frame>
  );
}
