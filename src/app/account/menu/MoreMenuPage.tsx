import { Container } from '~/app/core/container';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { MoreMenu } from './MoreMenu';
import { MoreMenuProvider } from './MoreMenuProvider';

/** The tab from which customers reach their account and everything that has no tab of its own. */
export class MoreMenuPage extends AppPageComponent {
  private visits?: Subscription;

  override componentDidMount(): void {
    this.visits = Navigation.events().bindComponent(this);
  }

  override componentWillUnmount(): void {
    this.visits?.remove();
  }

  override componentDidAppear(): void {
    void Container.get(MoreMenuProvider).appear();
  }

  override render() {
    return <MoreMenu />;
  }
}
