/** true, false, or null when the platform cannot tell. */
export type Connected = boolean | null;
export type Unsubscribe = () => void;
