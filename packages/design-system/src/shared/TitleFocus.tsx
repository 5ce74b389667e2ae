import { cloneElement, type ReactElement, type ReactNode, type Ref } from 'react';
import type { HostInstance } from 'react-native';
import { textOf } from './textOf';
import { useTitleFocus } from './useTitleFocus';

interface TitleProps {
  ref?: Ref<HostInstance>;
  children?: ReactNode;
}

interface TitleFocusProps {
  /** Any other title that appears with it goes first, as a step or a result does before the page's bar. */
  isWeak?: boolean;
  children: ReactElement<TitleProps>;
}

/** Leads screen readers to the text in it as it appears: the title of a page, a step, a sheet or a result. */
export const TitleFocus = ({ isWeak, children }: TitleFocusProps) =>
  cloneElement(children, { ref: useTitleFocus(textOf(children.props.children), isWeak) });
