/** Stands in for `expo-tracking-transparency` on a phone whose owner gives this answer. */
export const askOwnerOf = (phone: { answer: string }) => {
  const ask = async () => ({ status: phone.answer });
  return { getTrackingPermissionsAsync: ask, requestTrackingPermissionsAsync: ask };
};
