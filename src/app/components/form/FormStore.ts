import { focusView } from '~/platform/focusView';
import type { FieldStore } from './FieldStore';
import type { FormSubmitResult, ScrollViewRef, ViewRef } from './formTypes';

type Tree = Record<string, unknown>;

/** Sets "schedule.hour" as `hour` of the record `schedule`. */
function setPath(tree: Tree, path: string, value: unknown): void {
  const keys = path.split('.');
  const last = keys.pop() as string;
  let branch = tree;
  for (const key of keys) {
    branch[key] ??= {};
    branch = branch[key] as Tree;
  }
  branch[last] = value;
}

const getPath = (tree: Tree, path: string) =>
  path in tree ? tree[path] : path.split('.').reduce<unknown>((branch, key) => (branch as Tree)?.[key], tree);

/** The space kept above a field that the form scrolls to: a heading has room there. */
const MARGIN = 56;

/** `Node.DOCUMENT_POSITION_FOLLOWING`, which phones don't name. */
const FOLLOWING = 4;

/** The field that came first needn't be the uppermost. */
function isAbove({ frame }: FieldStore, other: FieldStore): boolean {
  if (!frame?.compareDocumentPosition || !other.frame) return false;
  return (frame.compareDocumentPosition(other.frame) & FOLLOWING) !== 0;
}

const fromTop = (fields: FieldStore[]) =>
  fields.sort((one, other) => Number(isAbove(other, one)) - Number(isAbove(one, other)));

/** Knows a form's fields, in the order in which they came. */
export class FormStore {
  onSubmit?: ((result: FormSubmitResult) => void) | null;
  /** Called when a field changes, comes or goes. */
  onChange?: () => void;
  /** The scrolling container, when the form has one that may move on its own. */
  scroll: { view: ScrollViewRef | null; content: ViewRef | null } | null = null;
  private readonly fields = new Map<FieldStore, () => void>();

  register(field: FieldStore): void {
    this.fields.set(
      field,
      field.subscribe(() => this.onChange?.()),
    );
    field.setSubmitEditingHandler(() => this.focusAfter(field));
  }

  unregister(field: FieldStore): void {
    this.fields.get(field)?.();
    this.fields.delete(field);
    this.onChange?.();
  }

  /** Validates every field and gives their values. */
  async getFormData(): Promise<FormSubmitResult> {
    return this.validateAll();
  }

  /** The values with the errors that the fields show now. */
  async getFormDataWithoutValidation(): Promise<FormSubmitResult> {
    return this.collect();
  }

  /** The values as they are now, and whether the form could be sent with them. No field shows an error for it. */
  peek(): { data: FormSubmitResult['data']; isComplete: boolean } {
    const isComplete = this.all().every(field => field.isValid());
    return { data: this.collect().data, isComplete };
  }

  /** Sets fields by name; those that `values` doesn't name keep theirs. */
  setState(values: object): void {
    for (const field of this.all()) {
      const value = field.name && getPath(values as Tree, field.name);
      if (value !== undefined) field.setValue(value);
    }
  }

  /** Empties a field, which then looks as if nobody had touched it. */
  clear(name: string): void {
    for (const field of this.all()) if (field.name === name) field.begin();
  }

  /** Whether the customer is typing in one of its fields. */
  isTypedIn(): boolean {
    return this.all().some(({ input }) => input?.isFocused());
  }

  /** Leads the customer to a field that the screen has something to say about. */
  showField(name: string): void {
    const field = this.all().find(other => other.name === name);
    if (field) this.leadTo(field);
  }

  readonly submit = (): void => {
    const result = this.validateAll();
    const [wrong] = fromTop(this.all().filter(field => field.state.errors.length > 0));
    if (wrong) this.leadTo(wrong);
    this.onSubmit?.(result);
  };

  private all(): FieldStore[] {
    return [...this.fields.keys()];
  }

  private validateAll(): FormSubmitResult {
    for (const field of this.all()) field.validate(field.state.value);
    return this.collect();
  }

  private collect(): FormSubmitResult {
    const result: FormSubmitResult = { data: {}, other: {}, error: {} };
    for (const { name, state } of this.all()) {
      if (!name) continue;
      setPath(result.data, name, state.value);
      setPath(result.other, name, state.other);
      if (state.errors.length > 0) setPath(result.error, name, state.errors[0]);
    }
    return result;
  }

  /** Scrolls to a field and gives it the focus. */
  private leadTo({ frame, input }: FieldStore): void {
    const { view, content } = this.scroll ?? {};
    if (view && content) {
      frame?.measureLayout(content as never, (_x, y) =>
        view.scrollTo({ y: Math.max(0, y - MARGIN), animated: true }),
      );
    }
    if (input) input.focus();
    else focusView(frame);
  }

  /** The keyboard's submit key leads to the next text field below. */
  private focusAfter(field: FieldStore): void {
    const inputs = fromTop(this.all().filter(({ input, state }) => input && state.editable !== false));
    inputs[inputs.indexOf(field) + 1]?.input?.focus();
  }
}
