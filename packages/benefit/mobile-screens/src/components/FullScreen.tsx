import { BrandText, Frame, type FrameProps, Message, type MessageProps } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { type Picture, pictures } from './pictures';

interface FullScreenProps
  extends Pick<FrameProps, 'header' | 'footer'>,
    Pick<MessageProps, 'title' | 'titleLabel' | 'titleTestID' | 'children'> {
  picture: Picture;
}

/** A picture, what it is about, and the way on. */
export const FullScreen = ({ header, footer, picture, ...message }: FullScreenProps) => (
  <Frame header={header} footer={footer}>
    <Message {...pictures[picture]} {...message} />
  </Frame>
);

/** A line below the picture. */
export const Description = ({ testID, children }: { testID?: string; children: ReactNode }) => (
  <BrandText style={{ textAlign: 'center' }} testID={testID}>
    {children}
  </BrandText>
);
