const partsOf = (version: string | number) =>
  String(version)
    .split('.')
    .map((part) => Number.parseInt(part, 10) || 0);

/** Above 0 when version a is the later one, 0 when both are equal; missing parts count as 0. */
export const compareVersions = (a: string, b: string): number => {
  const [partsOfA, partsOfB] = [partsOf(a), partsOf(b)];
  for (const index of [0, 1, 2]) {
    const difference = (partsOfA[index] ?? 0) - (partsOfB[index] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
};

export const isMajorMinorVersionGreater = (a: string | number, b: string | number): boolean => {
  const [majorOfA = 0, minorOfA = 0] = partsOf(a);
  const [majorOfB = 0, minorOfB = 0] = partsOf(b);
  return majorOfA === majorOfB ? minorOfA > minorOfB : majorOfA > majorOfB;
};
