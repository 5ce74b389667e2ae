import { BRAND_TOKENS } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styledText } from '~/app/components/typography';
import { styled, useLargeText } from '~/app/core/theme';

/** A medicine's row: its picture beside its texts. */
export const MedicineRow = ({ title, children }: { title?: string; children?: ReactNode }) => (
  <Row>
    <AssetImage value="icon.custom.adherence.pillTreatments" height={32} fixedWidth />
    <View style={{ flex: 1 }}>
      <MedicineName numberOfLines={useLargeText() ? undefined : 2}>{title ?? ''}</MedicineName>
      {children}
    </View>
  </Row>
);

interface MedCardReminderProps extends ViewProps {
  title?: string;
  activeIngredients?: string | null;
  laboratory?: string | null;
  shadow?: boolean;
}

/** Names a medicine. */
export const MedCardReminder = ({ title, activeIngredients, laboratory, ...frame }: MedCardReminderProps) => (
  <MedicineFrame {...frame}>
    <MedicineRow title={title}>
      <MedicineDetail>{activeIngredients ?? ''}</MedicineDetail>
      <MedicineDetail>{laboratory ?? 'N/A'}</MedicineDetail>
    </MedicineRow>
  </MedicineFrame>
);

export const MedicineFrame = styled(View)<{ shadow?: boolean }>(
  ({ border, color, cssShadow, redesignTheme }, { shadow }) => ({
    paddingVertical: shadow ? 24 : 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: BRAND_TOKENS.colorBackground300,
    borderRadius: border.radiusMedium,
    backgroundColor: shadow ? color.white : redesignTheme.color.neutral.lightest,
    ...(shadow && cssShadow.default.both),
  }),
);
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 20 });
const MedicineName = styledText('small', 'bold');
export const MedicineDetail = styledText('xSmall', 'regular', ({ redesignTheme }) => ({
  color: redesignTheme.color.content.shade700,
}));
