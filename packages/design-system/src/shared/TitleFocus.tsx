import { cloneElement, type ReactElement, type ReactNode, type Ref } from 'react';
import type { HostInstance } from 'react-native';
import { textOf } from './textOf';
import { useTitleFocus } from './useTitleFocus';

interface TitleProps {
  ref?: Ref<HostInstance>;
  children?: ReactNode;
}

/** Leads screen readers to the text in it as it appears: the title of a page, a step, a sheet or a result. */
export const TitleFocus = ({ children }: { children: ReactElement<TitleProps> }) =>
  cloneElement(children, { ref: useTitleFocus(textOf(children.props.children)) });
