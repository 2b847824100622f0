/** The state of one slice after the actions, from its initial state on. */
export const stateAfter = <State, SliceAction>(
  reducer: (state: State | undefined, action: SliceAction) => State,
  ...actions: NoInfer<SliceAction>[]
): State =>
  actions.reduce<State>(reducer, reducer(undefined, { type: 'ANOTHER_SLICE' } as SliceAction));
