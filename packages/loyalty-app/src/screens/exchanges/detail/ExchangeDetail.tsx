/*
 * Lays out one exchange and steers its dialogs. The code button, the summary row and the cancel
 * button go through `answer`, where dialogFlux names a dialog or, by naming none, lets the
 * cancellation begin. The name is turned into a record for Dialog, and the dialog's button comes
 * back through handleDialogAction. Voucher and product details come from the caller, and until the
 * voucher is there the screen offers neither code nor cancellation.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { copyToClipboard } from '../../../core/copyToClipboard';
import { navigate } from '../../../core/navigation';
import { Button } from '../../../kit/Button';
import { CopyToast } from '../../../kit/CopyToast';
import { ErrorApi } from '../../../kit/ErrorApi';
import { ListWithIcon } from '../../../kit/ListWithIcon';
import { Separator } from '../../../kit/Separator';
import { ZoltThemeDefault } from '../../../kit/ZoltThemeDefault';
import type { Voucher } from '../../../providers/MemberVoucherProvider';
import type { OrderItem } from '../../../providers/OrderProvider';
import { Page } from '../../../routes/Page';
import { Codes, isLodging } from './Codes';
import { Dialog } from './Dialog';
import { type DialogName, dialogFlux } from './dialogFlux';
import { toDialog } from './dialogs';
import type { ExchangeDetails } from './useExchangeDetails';

interface ExchangeDetailProps {
  item: OrderItem | Voucher;
  details: ExchangeDetails;
  /**
   * Decides whether the codes stand on the screen itself or behind a button.
   */
  partner?: string;
  /** The exchange waits to be used. */
  isAvailable: boolean;
  /**
   * Hides the summary row and is one of the facts dialogFlux judges by.
   */
  wasCancelled?: boolean;
  /** Opens the cancellation itself. */
  onCancel: () => void;
  /** The member wants to cancel; a dialog may come first. */
  onAskToCancel?: () => void;
  /** The member goes on after a dialog. */
  onContinue?: () => void;
  /** Offers all that is known in one place, where the screen itself cuts it short. */
  hasSummary?: boolean;
  /** What else there is to see */
  links: [title: string, open: () => void][];
  children: ReactNode;
}

const grey = ZoltThemeDefault.colorsZolt.greys.grey5;
/**
 * A cancelled or expired voucher may still carry a code, but that code is no longer shown.
 */
const isOver = ({ StatusCode }: Voucher) =>
  StatusCode === 'ORA_VOUC_STATUS_CANC' || StatusCode === 'ORA_VOUC_STATUS_EXPR';

/** One exchange: its code, what belongs to it, and the way to take it back. */
export function ExchangeDetail({
  item,
  details,
  partner,
  isAvailable,
  wasCancelled,
  onCancel,
  onAskToCancel,
  onContinue,
  hasSummary = false,
  links,
  children,
}: ExchangeDetailProps) {
  const { voucher, sku, hasFailed, reload } = details;
  // The first value is a placeholder that gives toDialog a name to work with; nothing is visible
  // until `answer` sets a name and opens the dialog.
  const [dialog, setDialog] = useState<DialogName>('continueAnyway');
  // Kept apart from the name, so that closing does not change the dialog's content.
  const [isOpen, setIsOpen] = useState(false);
  const [wasCopied, setWasCopied] = useState(false);
  // Undefined while the voucher loads and once it is over. This one value governs the code on the
  // screen, the code in the dialog and what gets copied.
  const copyCode = voucher && !isOver(voucher) ? voucher.VoucherPartnerID_c : undefined;
  const record = toDialog(dialog, { item, partner, sku, copyCode, serialNumber: voucher?.SerialNumber_c });

  // Takes the toast away after two seconds. The cleanup stops the timer if the screen goes first.
  // Copying again in that time leaves the state true, so the first timer keeps running.
  useEffect(() => {
    if (!wasCopied) return;
    const timer = setTimeout(() => setWasCopied(false), 2000);
    return () => clearTimeout(timer);
  }, [wasCopied]);

  // The toast depends on the clipboard's answer: without a code nothing is copied and the state
  // becomes false.
  const copy = async () => setWasCopied(Boolean(copyCode) && (await copyToClipboard(copyCode ?? '')));

  /** Shows the dialog that the member's wish calls for. Without one the cancellation begins. */
  const answer = (asked?: 'code' | 'productDetails') => {
    // `asked` is left out when the member wants to cancel; the other callers say what they want to
    // see.
    const name = dialogFlux({ sku, isAvailable, wasCancelled, asked });
    if (!name) return onCancel();
    setDialog(name);
    setIsOpen(true);
  };

  // What the button does follows from the dialog's name. Names not listed here, such as that of a
  // plain notice, just close.
  const handleDialogAction = () => {
    setIsOpen(false);
    if (dialog === 'itemCode') void copy();
    else if (dialog === 'isNotCancellable') navigate('HelpZolt');
    else if (dialog === 'continueAnyway' || dialog === 'hasNoRulesToCancellation') {
      // Runs before the cancellation opens. It is skipped when no dialog was needed, as `answer`
      // then calls onCancel directly.
      onContinue?.();
      onCancel();
    }
  };

  // A copy, because unshift would otherwise add the summary to the caller's own array, and once
  // more with each render.
  const rows = [...links];
  if (hasSummary && voucher && !wasCancelled)
    rows.unshift(['Resumo da troca', () => answer('productDetails')]);

  return (
    <View style={{ flex: 1 }}>
      <Page title="Detalhes da troca">
        {children}
        {!voucher && !hasFailed && (
          <ActivityIndicator accessibilityLabel="Carregando" style={{ padding: 24 }} />
        )}
        {hasFailed && <ErrorApi hasButton buttonAction={reload} />}
        {copyCode &&
          (isLodging(partner) ? (
            <Codes copyCode={copyCode} serialNumber={voucher?.SerialNumber_c} onCopy={() => void copy()} />
          ) : (
            <Button text="Ver código" style={{ width: 'auto', margin: 16 }} onPress={() => answer('code')} />
          ))}
        <Separator big />
        {rows.map(([title, open]) => (
          <ListWithIcon
            key={title}
            withSeparator
            isIconRight
            iconSourceRight={{ icon: 'chevron-right', size: 20, color: grey }}
            title={title}
            onPress={open}
          />
        ))}
        <Button
          cancelButton
          text="Cancelar item"
          disabled={!voucher}
          style={{ width: 'auto', margin: 16, marginTop: 24, marginBottom: 32 }}
          onPress={() => {
            // Told before the dialog is chosen, so the caller learns of the wish even if the
            // member then stops at the dialog.
            onAskToCancel?.();
            answer();
          }}
        />
      </Page>
      <Dialog
        data={record}
        visible={isOpen}
        closeModal={() => setIsOpen(false)}
        handleContinue={handleDialogAction}
      />
      {wasCopied && <CopyToast />}
    </View>
  );
}
