import { Button, TitleFocus } from '@zq-bc/design-system';
import { View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { useCloseOnBack } from '~/app/components/header';
import { Body, H2 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';

export interface AddressAdjustmentParams {
  textPrimary: string;
  textSecondary: string;
  textBtnPrimary: string;
  textBtnSecondary?: string;
  /** Each runs when the sheet has gone. */
  handleOnClose?: () => void;
  handleBtnPrimary: () => void;
  handleBtnSecondary?: () => void;
}

function Sheet({ params, routeKey }: { params: AddressAdjustmentParams; routeKey: string }) {
  const leaveWith = (action?: () => void) => () => {
    if (Navigation.close(routeKey)) action?.();
  };
  const close = leaveWith(params.handleOnClose);
  useCloseOnBack(true, close);
  return (
    <BottomSheet hideDragIndicator showCloseButton onClose={close}>
      <View style={{ gap: 16, padding: 16 }}>
        <TitleFocus>
          <H2 center>{params.textPrimary}</H2>
        </TitleFocus>
        <Body center>{params.textSecondary}</Body>
        <Button
          fullWidth
          styleType="conversion"
          label={params.textBtnPrimary}
          onPress={leaveWith(params.handleBtnPrimary)}
        />
        {params.textBtnSecondary && params.handleBtnSecondary && (
          <Button
            fullWidth
            styleType="conversion-ghost"
            label={params.textBtnSecondary}
            onPress={leaveWith(params.handleBtnSecondary)}
          />
        )}
      </View>
    </BottomSheet>
  );
}

/** Says what is wrong with the address of a purchase, and offers the ways out. */
export const BottomSheetGlobalAddressAdjustment = ({
  route: { params, key },
}: PageProps<'BottomSheetGlobalAddressAdjustment'>) =>
  params ? <Sheet params={params} routeKey={key} /> : null;
