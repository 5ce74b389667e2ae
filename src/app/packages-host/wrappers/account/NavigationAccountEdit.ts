import type { Navigator } from '@zq-bc/ports';

export class NavigationAccountEdit {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.addToStack('account/user/account-edit-screen');
  }
}
