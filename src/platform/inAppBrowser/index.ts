import * as WebBrowser from 'expo-web-browser';

/** Opens a page above the app and settles when the person comes back, with the return link if any. */
export const openBrowserSession = async (
  url: string,
  returnUrl: string,
): Promise<string | null> => {
  const result = await WebBrowser.openAuthSessionAsync(url, returnUrl);
  return result.type === 'success' ? result.url : null;
};

export const closeBrowserSession = () => WebBrowser.dismissAuthSession();
