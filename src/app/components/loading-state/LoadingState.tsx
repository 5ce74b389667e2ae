import { Children, isValidElement, type ReactNode } from 'react';

interface SlotProps {
  children?: ReactNode;
}

const Shimmer = ({ children }: SlotProps) => children;
const ErrorPlaceholder = ({ children }: SlotProps) => children;
const EmptyState = ({ children }: SlotProps) => children;
const slots: unknown[] = [Shimmer, ErrorPlaceholder, EmptyState];

interface LoadingStateProps {
  loading?: boolean;
  error?: unknown;
  /** False when the load brought nothing. */
  data?: boolean;
  children?: ReactNode;
}

const typeOf = (child: ReactNode) => (isValidElement(child) ? child.type : undefined);

/**
 * Shows the child that fits the state of a load: `LoadingState.Shimmer`, `LoadingState.ErrorPlaceholder`,
 * `LoadingState.EmptyState`, or else the content. What is there stays while more of it loads.
 */
function LoadingStateRoot({ loading, error, data, children }: LoadingStateProps) {
  const parts = Children.toArray(children);
  const slot = (type: unknown) => parts.filter(part => typeOf(part) === type);
  if (loading && !data) return slot(Shimmer);
  if (error) return slot(ErrorPlaceholder);
  if (data === false) return slot(EmptyState);
  return parts.filter(part => !slots.includes(typeOf(part)));
}

export const LoadingState = Object.assign(LoadingStateRoot, { Shimmer, ErrorPlaceholder, EmptyState });
