import type { AppTheme } from '~/app/core/theme';

/** What explains a service, or holds a term to read */
export interface DetailsSheetParams {
  title: string;
  /** Not shown */
  description?: string | null;
  longDescription?: string | null;
  warningText?: string | null;
  handleCloseBottomsheet?: () => void;
  analyticsScheduleType: string;
  fontSize?: keyof AppTheme['fontSize'];
  fromTerm?: boolean;
  selfAlign?: boolean;
  mgVertical?: boolean;
}
