import { StateContainer } from '~/app/core/StateContainer';
import type { FieldError, FieldSettings, FormFieldState, TextInputRef, ViewRef } from './formTypes';

type Ticks = Record<string, boolean>;

/** Holds one field's value with its errors, and what happens to them. Inputs see it as `FormFieldState`. */
export class FieldStore extends StateContainer<FormFieldState> {
  state: FormFieldState;
  input: TextInputRef | null = null;
  /** Where the field stands on the screen. */
  frame: ViewRef | null = null;
  private ruleErrors: readonly FieldError[] = [];

  constructor(private settings: FieldSettings) {
    super();
    this.state = {
      value: 'value' in settings ? settings.value : settings.initialValue,
      other: undefined,
      editable: settings.editable,
      errors: shown(settings.externalErrors ?? []),
      touched: false,
      dirty: false,
      focus: false,
      onValueChange: this.changeValue,
      onFocusChange: this.changeFocus,
      onBlur: this.blur,
      onSubmitEditing: null,
      onTextInputRef: input => {
        this.input = input;
      },
      clearErrors: this.clearErrors,
    };
  }

  get name(): string | undefined {
    return this.settings.name;
  }

  /** Empties the field's text. */
  readonly clear = (): void => this.changeValue('', this.state.other);

  /** As at first, but without a value. */
  begin(): void {
    this.setState({ touched: false });
    this.setValue('');
    this.clearErrors();
  }

  readonly clearErrors = (): void => {
    this.ruleErrors = [];
    this.setState({ errors: [] });
  };

  setSubmitEditingHandler(handler: (() => void) | null): void {
    this.setState({ onSubmitEditing: handler });
  }

  /** Puts the errors of a value in place of the ones shown. */
  readonly validate = (value: unknown): void => {
    this.setState({ errors: this.check(value), touched: true });
  };

  /** Whether the value passes, without a word to the customer. */
  isValid(): boolean {
    const { validators = [], externalErrors = [] } = this.settings;
    const { value } = this.state;
    return validators.every(rule => !rule || rule.validationFn(value)) && shown(externalErrors).length === 0;
  }

  /** Takes a value that comes from the screen rather than from an input. */
  setValue(value: unknown): void {
    const { touched, other } = this.state;
    this.setState({
      value,
      other: Array.isArray(value) ? ticksOf(value, other as Ticks | undefined) : null,
      dirty: true,
      ...(touched && { errors: this.check(value) }),
    });
    this.tell(value, this.state.other);
  }

  /** Follows what changed in the screen's settings since its last drawing. */
  follow(next: FieldSettings): void {
    const previous = this.settings;
    if (next === previous) return;
    this.settings = next;
    if (next.editable !== previous.editable && next.editable !== this.state.editable) {
      this.setState({ editable: next.editable });
    }
    if ('value' in next) {
      const { value } = next;
      const { touched } = this.state;
      if (value !== this.state.value) this.setState({ value, ...(touched && { errors: this.check(value) }) });
    } else if (next.initialValue !== previous.initialValue && next.initialValue !== this.state.value) {
      this.setValue(next.initialValue);
    }
    // What another field holds may have put the value right, as with a password that is typed twice.
    const isWrong = this.ruleErrors.length > 0 && next.validators !== previous.validators;
    if (isWrong || (next.externalErrors && next.externalErrors !== previous.externalErrors)) {
      const errors = isWrong
        ? this.check(this.state.value)
        : [...this.ruleErrors, ...shown(next.externalErrors ?? [])];
      // Screens build these lists anew at every drawing; only other errors are worth another drawing of the field.
      if (!sameErrors(errors, this.state.errors)) this.setState({ errors, dirty: true });
    }
  }

  private readonly changeValue = (reported: unknown, reportedOther?: unknown): void => {
    const [value, other] = Array.isArray(reported)
      ? this.toggle(reported[0], Boolean(reportedOther))
      : [reported, reportedOther];
    if ('value' in this.settings) {
      this.tell(value, other);
      return;
    }
    const isChecked = this.state.touched || this.settings.validateOnValueChange;
    this.setState({
      value,
      other,
      dirty: true,
      ...(isChecked && { errors: this.check(value), touched: true }),
    });
    this.tell(value, other);
  };

  /** A checkbox reports itself; the field keeps the list of the ticked ones, and what each was last. */
  private toggle(id: string | number, isTicked: boolean): [(string | number)[], Ticks] {
    const { value, other } = this.state;
    const others: (string | number)[] = Array.isArray(value) ? value.filter(ticked => ticked !== id) : [];
    const ticks = { ...(other as Ticks | undefined), [id]: isTicked };
    if (!isTicked) return [others, ticks];
    const isKnown = Array.isArray(value) && value.includes(id);
    return [isKnown ? value : [...others, id], ticks];
  }

  private readonly changeFocus = (focus: boolean, value?: unknown): void => {
    if (focus) {
      this.setState({ focus: true });
      this.settings.onFocus?.();
      return;
    }
    const hadFocus = this.state.focus;
    this.validate(value || this.state.value);
    this.setState({ focus: false });
    if (hadFocus)
      (this.settings.onBlur as ((value: unknown) => void) | undefined)?.(value || this.state.value);
  };

  private readonly blur = (value: unknown = this.state.value): void => {
    if (this.state.focus) return;
    this.validate(value);
    (this.settings.onBlur as ((value: unknown) => void) | undefined)?.(value);
  };

  private check(value: unknown): FieldError[] {
    const { validators = [], externalErrors = [] } = this.settings;
    this.ruleErrors = validators.flatMap(rule => (rule && !rule.validationFn(value) ? [rule.error] : []));
    return [...this.ruleErrors, ...shown(externalErrors)];
  }

  private tell(value: unknown, other: unknown): void {
    (this.settings.onValueChange as ((value: unknown, other: unknown) => void) | undefined)?.(value, other);
  }
}

const shown = (errors: readonly FieldError[]) => errors.filter(({ visible }) => visible !== false);

const sameErrors = (some: readonly FieldError[], others: readonly FieldError[]) =>
  some.length === others.length &&
  some.every(
    ({ name, message }, index) => name === others[index]?.name && message === others[index]?.message,
  );

function ticksOf(list: readonly unknown[], known: Ticks = {}): Ticks {
  const listed = list.map(String);
  const ticks = Object.fromEntries(Object.keys(known).map(id => [id, listed.includes(id)]));
  for (const id of listed) ticks[id] = true;
  return ticks;
}
