import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type LiveRegion, useAnnouncement, useChangeAnnouncement } from './useAnnouncement';

interface AnnouncedProps {
  /** The text was there before: only what becomes of it is said. */
  isChange?: boolean;
  /** For content that doesn't hold its texts as children. */
  text?: string;
  children: ReactElement<LiveRegion & { children?: ReactNode }>;
}

function textOf(node: ReactNode): string {
  if (Array.isArray(node)) return node.map(textOf).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return `${textOf(node.props.children)} `;
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
}

/** Has screen readers say what appears, or changes, by itself. */
export function Announced({ isChange, text, children }: AnnouncedProps) {
  const said = text ?? textOf(children.props.children).trim();
  const appearing = useAnnouncement(isChange ? undefined : said);
  const changing = useChangeAnnouncement(isChange ? said : undefined);
  return cloneElement(children, isChange ? changing : appearing);
}
