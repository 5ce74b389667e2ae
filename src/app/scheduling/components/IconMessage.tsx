import { memo, type ReactNode } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { HBox } from '~/app/components/layout';
import { Body, BodyBold } from '~/app/components/typography';

interface IconMessageProps {
  icon: string;
  /** The icon's colour, as `AssetImage` takes it */
  type?: string;
  bold?: boolean;
  children?: ReactNode;
}

/** A message beside its icon. */
export const IconMessage = memo(function IconMessage({ icon, type, bold, children }: IconMessageProps) {
  const Message = bold ? BodyBold : Body;
  return (
    <HBox>
      <HBox.Item wrap vAlign="center">
        <AssetImage value={icon} type={type} />
      </HBox.Item>
      <HBox.Separator />
      <HBox.Item vAlign="center">
        <Message>{children}</Message>
      </HBox.Item>
    </HBox>
  );
});
