import { Frame, type FrameProps, Message } from '@zq-bc/ports';
import type { ReactNode } from 'react';

interface FullScreenProps extends Pick<FrameProps, 'header' | 'footer'> {
  symbol: string;
  sign?: string;
  title?: string;
  children?: ReactNode;
}

/** A picture, what it is about, and the way on. */
export const FullScreen = ({ header, footer, ...message }: FullScreenProps) => (
  <Frame header={header} footer={footer}>
    <Message {...message} />
  </Frame>
);
