/** An action of each type, with the payload that the type asks for. */
export type ActionOf<Payloads> = {
  [Type in keyof Payloads]: Payloads[Type] extends undefined
    ? { type: Type; payload?: undefined }
    : { type: Type; payload: Payloads[Type] };
}[keyof Payloads];

/** What each action changes in a slice of the store. */
export type Changes<Slice, Payloads> = {
  [Type in keyof Payloads]: (payload: Payloads[Type], slice: Slice) => Partial<Slice>;
};

/** A slice's answer to an action; the very same record when the action isn't its own. */
export const reducerOf =
  <Slice, Payloads>(changes: Changes<Slice, Payloads>) =>
  (slice: Slice, { type, payload }: { type: PropertyKey; payload?: unknown }): Slice =>
    Object.hasOwn(changes, type)
      ? { ...slice, ...changes[type as keyof Payloads](payload as Payloads[keyof Payloads], slice) }
      : slice;

/** Makes an action of this type from its payload. */
export const creatorOf =
  <Payloads>() =>
  <Type extends keyof Payloads>(type: Type) =>
  (payload: Payloads[Type]) => ({ type, payload });
