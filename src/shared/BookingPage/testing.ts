import { act } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { VelmorWebConfig } from '@/constants/buildConfig';
import type { TestSession } from '@/services/testing';

type Shown = { props?: WebViewProps };

const attribute = (page: string, name: string) =>
  new RegExp(`${name}="([^"]*)"`).exec(page)?.[1].replace(/&amp;/g, '&') ?? '';

/** The scheduling page that a web view shows, by itself or within the widget. */
export const pageIn = ({ props }: Shown): URL => {
  const source = props?.source as { uri?: string; html?: string };
  return new URL(source.uri ?? attribute(source.html ?? '', 'data-url'));
};

/** For tests: fills the form of the scheduling page in, and lets the web view end where it leads. */
export const bookIn = async (view: Shown, { visit, settled }: TestSession) => {
  const page = await visit(pageIn(view).href);
  const fields = [...page.matchAll(/<input[^>]*name="(\w+)" value="([^"]*)"/g)].reverse();
  const query = new URLSearchParams(fields.map(([, name, value]) => [name, value]));
  // Of the times, the first one is chosen.
  const booked = await visit(`/scheduling/booked?${query}`);
  const url = new URL(attribute(booked, 'data-redirect'), VelmorWebConfig.baseUrl).href;
  await act(async () => {
    for (const loading of [true, false])
      view.props?.onNavigationStateChange?.({ url, loading } as never);
    await settled();
  });
  return new URL(url).searchParams;
};
