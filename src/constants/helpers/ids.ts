/** Pages without encryption have no other source of ids, and these need only be different. */
export const createId = () =>
  `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`;
