import { type ReactNode, Suspense } from 'react';

const never = new Promise<never>(() => {});

const Gate = ({ isPaused, children }: { isPaused: boolean; children: ReactNode }) => {
  if (isPaused) throw never;
  return children;
};

/** What it holds keeps its state but is not worked out anew, from within either, until it goes on. */
export const Paused = (props: { isPaused: boolean; children: ReactNode }) => (
  <Suspense fallback={null}>
    <Gate {...props} />
  </Suspense>
);
