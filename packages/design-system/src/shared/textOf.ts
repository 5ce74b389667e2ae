import { isValidElement, type ReactNode } from 'react';

function collect(node: ReactNode): string {
  if (Array.isArray(node)) return node.map(collect).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return `${collect(node.props.children)} `;
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
}

/** What stands in an element as its children. */
export const textOf = (node: ReactNode) => collect(node).trim();
