import type { BottomBarFactory } from '@zq-bc/ports';
import { FakeBottomBar } from '~/app/navigation/FakeBottomBar';

export class BottomBarFactoryImpl implements BottomBarFactory {
  get() {
    return <FakeBottomBar />;
  }
}
