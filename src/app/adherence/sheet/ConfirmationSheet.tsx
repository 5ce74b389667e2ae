import { TitleFocus } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body, H2 } from '~/app/components/typography';
import { styled } from '~/app/core/theme';
import { BottomSheetComponent } from './BottomSheetComponent';

interface ConfirmationSheetProps {
  /** A picture of "image.custom.adherence.bottomsheets" */
  picture: 'added_medication' | 'hands_tap';
  title: string;
  subtitle?: ReactNode;
  onClose: () => void;
  /** What the customer can do next */
  children: ReactNode;
}

/** Says that something is done. */
export const ConfirmationSheet = ({
  picture,
  title,
  subtitle,
  onClose,
  children,
}: ConfirmationSheetProps) => (
  <BottomSheetComponent withoutHeader closeButton onClose={onClose}>
    <Column>
      <AssetImage value={`image.custom.adherence.bottomsheets.${picture}`} height={150} fixedWidth />
      <TitleFocus>
        <H2 center>{title}</H2>
      </TitleFocus>
      {subtitle && <Body center>{subtitle}</Body>}
      <Buttons>{children}</Buttons>
    </Column>
  </BottomSheetComponent>
);

const Column = styled(View)({ alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 24 });
const Buttons = styled(View)({ alignSelf: 'stretch', gap: 8, marginTop: 32 });
