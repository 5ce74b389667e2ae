import { fieldNamed, selectOnFocus, useMaskedText } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, type TextInputProps } from 'react-native';
import type { SearchNavbarProps as HeaderSearchProps } from '~/app/components/header';
import { TextFieldType, type TextFieldTypeConfig } from '~/app/components/text-field/textFieldType';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { SearchProvider } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { searchEvents } from '../searchEvents';
import { SearchEntries } from './SearchEntries';
import {
  CancelTextStyled,
  HeaderContainerStyled,
  SearchNavbarCancelTouchableStyled,
  SearchNavbarField,
  SearchNavbarIconStyled,
  SearchNavbarStyled,
  SearchNavbarTouchableStyled,
} from './searchNavbarStyled';
import { useTypingReport } from './useTypingReport';

type TextFieldProps = Omit<TextInputProps, keyof HeaderSearchProps | 'value' | 'style' | 'onChangeText'>;

export interface SearchNavbarProps extends HeaderSearchProps, TextFieldProps {
  textFieldType?: TextFieldTypeConfig;
  leftActions?: ReactNode;
  rightActions?: ReactNode;
  /** Names the field for interface automation. */
  locatorTestId?: string;
  onChangeHeight?: (height: number) => void;
}

/** A cancel waits for what closed the host's overlay to fade out. */
const FADE = 250;

const tidy = (text: string) => text.trimStart().replace(/\s+/g, ' ');

/** The search field. It tells its host what the customer types and submits, and leads to barcode and voice search. */
function SearchBar(props: SearchNavbarProps) {
  const { color } = useTheme();
  const {
    textFieldType,
    leftActions,
    rightActions,
    locatorTestId = 'produto',
    onChangeHeight,
    hasBarCode,
    isFloatingHeader,
    isPdpSearchInput,
    showCancelButton,
    showBackButton,
    showTrailingButton,
    clearOnSubmit,
    modalBarcodeClosed,
    defaultValue,
    onValueChange,
    onSubmitEditing,
    onFocus,
    onBlur,
    onCancel,
    ...field
  } = props;
  const [isFocused, setFocused] = useState(false);
  const [term, setTerm] = useState(defaultValue ?? '');
  const [givenTerm, setGivenTerm] = useState(defaultValue);
  if (givenTerm !== defaultValue) {
    setGivenTerm(defaultValue);
    setTerm(defaultValue ?? '');
  }
  const { input, mask } = useMaskedText(textFieldType ?? {}, term);
  const { reportTyping, dropReport } = useTypingReport(onValueChange);
  const { general, automationTestId } = Localized.strings;
  const isIdle = !isFocused && !term;

  const type = (text: string) => {
    const typed = tidy(mask(text));
    setFocused(true);
    setTerm(typed);
    reportTyping(typed);
  };
  const clear = () => {
    dropReport();
    setTerm('');
    onValueChange?.('');
  };
  const leave = () => {
    dropReport();
    setFocused(false);
    setTerm('');
  };
  const cancel = () => {
    onCancel?.();
    leave();
    Keyboard.dismiss();
  };
  const submit = () => {
    dropReport();
    searchEvents.termTyped(term);
    // What was typed carries no link of an earlier suggestion.
    Container.get(SearchProvider).setLink();
    setFocused(false);
    if (clearOnSubmit) setTerm('');
    onSubmitEditing?.(term);
  };

  const leaveWithHost = useEffectEvent(() => {
    if (!isFocused) return;
    leave();
    setTimeout(() => Keyboard.dismiss(), FADE);
  });
  useEffect(() => {
    if (modalBarcodeClosed) leaveWithHost();
  }, [modalBarcodeClosed]);

  return (
    <HeaderContainerStyled
      isFloating={isFloatingHeader}
      isFocused={isFocused}
      isPdpSearchInput={isPdpSearchInput}
      onLayout={event => onChangeHeight?.(event.nativeEvent.layout.height)}
    >
      {leftActions}
      <SearchNavbarStyled isFocused={isFocused}>
        {isFocused && showBackButton && (
          <SearchNavbarTouchableStyled accessibilityLabel={general.back} onPress={cancel}>
            <SearchNavbarIconStyled value="icon.custom.header.back" />
          </SearchNavbarTouchableStyled>
        )}
        {isIdle && (
          <SearchNavbarTouchableStyled disabled aria-hidden tabIndex={-1}>
            <SearchNavbarIconStyled value="icon.custom.search" />
          </SearchNavbarTouchableStyled>
        )}
        <SearchNavbarField
          ref={input}
          {...fieldNamed(field.placeholder || general.search, { ...field, value: term })}
          role="searchbox"
          returnKeyType="search"
          enterKeyHint="search"
          autoCorrect={false}
          keyboardType={textFieldType?.keyboard}
          textContentType={textFieldType?.textContentType}
          placeholderTextColor={color.gray}
          {...field}
          hasIcon={isIdle || (isFocused && Boolean(showBackButton))}
          value={term}
          onChangeText={type}
          onSubmitEditing={submit}
          {...selectOnFocus(() => {
            setFocused(true);
            onFocus?.();
          })}
          onBlur={() => {
            setFocused(false);
            onBlur?.();
          }}
          {...addTestId(automationTestId.newHomePage.searchBar(locatorTestId))}
        />
        {hasBarCode && <SearchEntries isVisible={isIdle} />}
        {showTrailingButton && Boolean(term) && (
          <SearchNavbarTouchableStyled
            accessibilityLabel={Localized.strings.searchResult.clear}
            onPress={clear}
          >
            <SearchNavbarIconStyled value="icon.custom.icTrailing" />
          </SearchNavbarTouchableStyled>
        )}
      </SearchNavbarStyled>
      {rightActions}
      {showCancelButton && isFocused && (
        <SearchNavbarCancelTouchableStyled onPress={cancel}>
          <CancelTextStyled>{general.cancel}</CancelTextStyled>
        </SearchNavbarCancelTouchableStyled>
      )}
    </HeaderContainerStyled>
  );
}

export const SearchNavbar = Object.assign(SearchBar, { Type: TextFieldType });
