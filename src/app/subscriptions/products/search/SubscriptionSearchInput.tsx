/*
 * Draws the search field with its icon and the button that empties it. Text and focus both belong
 * to the parent: the field reports changes and is drawn from the props that come back. Gaining or
 * losing the focus also tells the parent whether suggestions may be shown.
 */
import { fieldNamed, Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Platform, TextInput, View } from 'react-native';
import { keepFocus } from '~/app/components/header';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

interface SubscriptionSearchInputProps {
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  autoFocus?: boolean;
  focus: boolean;
  setFocus: (focus: boolean) => void;
  /**
   * Called with true on focus and false on blur, right after setFocus; a parent without
   * suggestions can leave it out.
   */
  productsSuggestionVisibility?: (isVisible: boolean) => void;
  accessibilityLabelInput: string;
  /** Of the button that empties the field. */
  accessibilityLabelIcon: string;
  testID: string;
}

export function SubscriptionSearchInput(props: SubscriptionSearchInputProps) {
  const { value, onChange, placeholder, autoFocus = false, focus, setFocus, testID } = props;
  // Returns a handler for the given state, so one function serves both onFocus and onBlur.
  const changeFocus = (hasFocus: boolean) => () => {
    setFocus(hasFocus);
    props.productsSuggestionVisibility?.(hasFocus);
  };
  // The magnifier shows only in an empty field without focus, the clearing button only in a
  // focused field with text; in the two other cases there is neither. The platform's own clearing
  // button is off, as there would be two. The button is wrapped in keepFocus because a blur would
  // remove it, and hide the suggestions, while it is being pressed.
  return (
    <Frame focus={focus} testID={`${testID}-search-input`}>
      <Input
        {...fieldNamed(props.accessibilityLabelInput, { value, placeholder })}
        autoCorrect={false}
        autoFocus={autoFocus}
        clearButtonMode="never"
        onBlur={changeFocus(false)}
        onChangeText={onChange}
        onFocus={changeFocus(true)}
        placeholder={placeholder}
        placeholderTextColor={tokens.colorContent500}
        returnKeyType="search"
        role="searchbox"
        selectionColor={tokens.colorSubscription500}
        testID={`${testID}-search-input-input`}
        value={value}
      />
      {!focus && !value && <Icon symbol="zqicon-search" size="medium" color={tokens.colorSubscription500} />}
      {focus && Boolean(value) && (
        <View {...keepFocus}>
          <TouchableOpacityIcon
            accessibilityLabel={props.accessibilityLabelIcon}
            onPress={() => onChange('')}
            testID={`${testID}-search-input-icon`}
          >
            <Icon symbol="zqicon-dismiss-circle-outline" size="medium" color={tokens.colorSubscription500} />
          </TouchableOpacityIcon>
        </View>
      )}
    </Frame>
  );
}

/**
 * Border and padding add up to 13 on each side in both states, 2 + 11 or 1 + 12, so the text does
 * not shift when the focus changes.
 */
const Frame = styled(View)<{ focus: boolean }>((_theme, { focus }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  height: 48,
  // The wider border takes nothing from the text.
  paddingHorizontal: focus ? 11 : 12,
  borderWidth: focus ? 2 : 1,
  borderRadius: tokens.borderRadiusRounded,
  borderColor: focus ? tokens.colorSubscription500 : tokens.colorBackground500,
}));
/** The frame shows the focus. */
const noOutline = Platform.select({ web: { outlineStyle: 'none' as 'solid' } });
/**
 * A height of 44 fits the frame of 48 with its wider border: 48 less 2 above and 2 below. The
 * minimum width of 0 lets the input shrink to make room for an icon.
 */
const Input = styled(TextInput)({
  flex: 1,
  minWidth: 0,
  height: 44,
  padding: 0,
  ...noOutline,
  color: tokens.colorContent900,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeTiny,
});
