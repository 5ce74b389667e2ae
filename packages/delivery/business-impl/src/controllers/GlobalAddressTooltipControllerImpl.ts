/*
 * Remembers through its repository whether the address tooltip was viewed. Both calls name their
 * failures after this class, so a failed read rejects instead of answering false.
 */
import type { GlobalAddressTooltipController, GlobalAddressTooltipRepository } from '../../contracts';
import { failAs } from '../failAs';

export class GlobalAddressTooltipControllerImpl implements GlobalAddressTooltipController {
  constructor(private readonly repository: GlobalAddressTooltipRepository) {}

  setTooltipViewed(): Promise<void> {
    return failAs('GlobalAddressTooltipControllerImpl.setTooltipViewed', () =>
      this.repository.setTooltipViewed(),
    );
  }

  isTooltipViewed(): Promise<boolean> {
    return failAs('GlobalAddressTooltipControllerImpl.isTooltipViewed', () =>
      this.repository.isTooltipViewed(),
    );
  }
}
