/** What stands at an address, as an address that holds it. */
export const readAddress = async (address: string): Promise<string> => {
  if (address.startsWith('data:')) return address;
  const content = await (await fetch(address)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
};

/** Puts what style rules load into them. */
export const inlineAddresses = async (rules: string): Promise<string> => {
  const addresses = new Set(
    Array.from(rules.matchAll(/url\("(?!data:|#)([^"]+)"\)/g), ([, address]) => address),
  );
  let whole = rules;
  for (const address of addresses)
    whole = whole.replaceAll(`"${address}"`, `"${await readAddress(address)}"`);
  return whole;
};
