import type { ComponentProps } from 'react';
import type { StyledText } from '~/app/components/bottom-sheet';

/** What explains a service, or holds a term to read */
export interface DetailsSheetParams {
  title: string;
  /** Not shown */
  description?: string | null;
  longDescription?: string | null;
  warningText?: string | null;
  handleCloseBottomsheet?: () => void;
  analyticsScheduleType: string;
  fontSize?: ComponentProps<typeof StyledText>['fontSize'];
  fromTerm?: boolean;
  selfAlign?: boolean;
  mgVertical?: boolean;
}
