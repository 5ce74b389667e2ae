/** Screens pass the test ids and accessibility props of their elements through it. */
export class AccessibilityTestIDImpl {
  setProps<Props extends object>(props: Props): Props {
    return props;
  }
}
