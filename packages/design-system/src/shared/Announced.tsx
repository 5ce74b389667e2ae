import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { textOf } from './textOf';
import { type LiveRegion, useAnnouncement, useChangeAnnouncement } from './useAnnouncement';

interface AnnouncedProps {
  /** The text was there before: only what becomes of it is said. */
  isChange?: boolean;
  /** For content that doesn't hold its texts as children. */
  text?: string;
  children: ReactElement<LiveRegion & { children?: ReactNode }>;
}

/** Has screen readers say what appears, or changes, by itself. */
export function Announced({ isChange, text, children }: AnnouncedProps) {
  const said = text ?? textOf(children.props.children);
  const appearing = useAnnouncement(isChange ? undefined : said);
  const changing = useChangeAnnouncement(isChange ? said : undefined);
  return cloneElement(children, isChange ? changing : appearing);
}
