import { Navigation } from '~/app/core/navigation';

export interface FeedbackParams {
  /** The screen that the sheet was opened from. */
  origin?: string;
  orderId?: string;
}

/** Opens the sheet that asks for an opinion of the app. */
export class FeedbackService {
  static show(params: FeedbackParams): void {
    Navigation.navigate('FeedbackBottomSheet', params);
  }
}
