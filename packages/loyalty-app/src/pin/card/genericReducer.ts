type Change<State> = { [Field in keyof State]: { type: Field; payload: State[Field] } }[keyof State];

/** Changes the field that the action is named after, or with "batch" several at once. */
export const genericReducer = <State extends object>(
  state: State,
  action: { type: 'batch'; payload: Partial<State> } | Change<State>,
): State =>
  action.type === 'batch' ? { ...state, ...action.payload } : { ...state, [action.type]: action.payload };
