import { useEffect, useState } from 'react';

const SILENCE_MS = 8000;

/** Finds out pages that do not speak to the app, and so cannot lead back into it. */
export const useMutePage = (isShown: boolean) => {
  const [page, setPage] = useState({ path: '', hasSpoken: false });
  const [isMute, setIsMute] = useState(false);
  useEffect(() => {
    setIsMute(false);
    if (!isShown || page.hasSpoken) return;
    const timer = setTimeout(() => setIsMute(true), SILENCE_MS);
    return () => clearTimeout(timer);
  }, [isShown, page]);
  return {
    isMute,
    /** The page may have led to another one. */
    noteAddress: (address: string) => {
      const [path] = address.split(/[?#]/);
      setPage((before) => (before.path === path ? before : { path, hasSpoken: false }));
    },
    noteMessage: () => setPage((before) => ({ ...before, hasSpoken: true })),
  };
};
