import type { AccessibilityTestIDController } from '../../contracts';

export class AccessibilityTestIDControllerImpl implements AccessibilityTestIDController {
  setProps<Props extends object>(props: Props): Props {
    return props;
  }
}
