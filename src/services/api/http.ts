import axios, { type AxiosProgressEvent, type AxiosRequestConfig } from 'axios';

import { UrlConfig, VelmorConfig } from '@/constants/buildConfig';
import {
  getNonSensitiveErrStringForLogging,
  isAuthTokenExpectedToBePresent,
} from '@/constants/helpers/shared';
import {
  type Body,
  type EndpointName,
  endpoints,
  type Query,
  type Reply,
} from '@/contract/endpoints';
import { hasShape } from '@/contract/shapes';
import { currentAppState } from '@/platform/appState';
import { hasActiveTransaction } from '@/platform/crashReporting';
import { device } from '@/platform/device';
import { type HttpMethod, type HttpMetric, startHttpMetric } from '@/platform/httpMetrics';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException, startSentryTransaction } from '@/services/analytics/sinks';
import { getAuthToken } from '@/services/storage/authToken';
import { getState } from '@/store/storeRef';
import { currentLogoutCount } from './logoutCount';
import { lostConnection, withTimeLimit } from './lostConnection';
import { type QueryParams, toQueryString } from './queryString';

// TODO contract: `unknown` once each family has its endpoints in `src/contract`.
// biome-ignore lint/suspicious/noExplicitAny: see above
export type ApiResponse<T = any> = {
  status: number;
  data: T;
  headers: Record<string, any>;
};

export type ApiError = {
  message: string;
  response?: ApiResponse;
  request?: { responseText?: string };
};

export type ApiRequestHeaders = Record<string, string>;
type ExtraHeaders = Record<string, string | number | null | undefined>;
type Content = object | null;
export type UploadProgress = Pick<AxiosProgressEvent, 'progress'>;

const apiBasePath = VelmorConfig.apiBasePath;

/** Every request of the app leaves through this client, so one interceptor can hold them all. */
export const httpClient = axios.create({ paramsSerializer: { serialize: toQueryString } });

export const getAuthTokenFromStorage = async (): Promise<string | null> => {
  const { userType } = getState().profile;
  try {
    return await getAuthToken(userType);
  } catch (error) {
    if (isAuthTokenExpectedToBePresent(userType)) {
      captureSentryException(error, 'ApiAuthTokenFetchError');
      logDebugEvent({
        short_desc: 'ApiAuthTokenFetchError',
        extraParams: { error: getNonSensitiveErrStringForLogging(error) },
      });
    }
    return null;
  }
};

const asHeaders = (values: ExtraHeaders): ApiRequestHeaders =>
  Object.fromEntries(
    Object.entries(values)
      .filter(([, value]) => value !== null && value !== undefined)
      .map(([name, value]) => [name, String(value)]),
  );

const standardHeaders = (authorization: string | null): ExtraHeaders => {
  const state = getState();
  return {
    buildNumber: `${device.appVersion}-${device.buildNumber}`,
    authorization,
    platform: device.platformName,
    codePushVersion: state.appVersion,
    appState: currentAppState(),
    appStateSince: Date.now() - state.app.lastAppStateChangeTime,
  };
};

const measurePayload = (metric: HttpMetric, headers: ApiResponse['headers'] = {}) => {
  const size = Number.parseInt(String(headers['content-length']), 10);
  if (!Number.isNaN(size)) metric.setResponsePayloadSize(size);
};

export const requestWrapper = async (
  request: AxiosRequestConfig,
  metric: HttpMetric,
): Promise<ApiResponse> => {
  const transaction = hasActiveTransaction()
    ? null
    : startSentryTransaction(`${request.method} ${request.url}`);
  try {
    const { onUploadProgress } = request;
    const response = await withTimeLimit(({ signal, restart }) =>
      httpClient.request({
        ...request,
        signal,
        onUploadProgress:
          onUploadProgress &&
          ((progress) => {
            restart();
            onUploadProgress(progress);
          }),
      }),
    );
    metric.setHttpResponseCode(response.status);
    measurePayload(metric, response.headers);
    return response;
  } catch (error) {
    const { response } = error as ApiError;
    if (response?.status) {
      metric.setHttpResponseCode(response.status);
      measurePayload(metric, response.headers);
    }
    const text = getNonSensitiveErrStringForLogging(error) || 'undefined error';
    metric.putAttribute('error', text.slice(0, 99));
    throw error;
  } finally {
    metric.stop();
    transaction?.finish();
  }
};

const callApi = async (
  method: HttpMethod,
  path: string,
  content: Pick<AxiosRequestConfig, 'params' | 'data'>,
  withoutAuthorization = false,
  extraHeaders: ExtraHeaders = {},
): Promise<ApiResponse> => {
  const logoutsAtStart = currentLogoutCount();
  const refuseAfterLogout = () => {
    if (currentLogoutCount() !== logoutsAtStart) {
      throw new Error(JSON.stringify({ message: 'The user has logged out', url: path }));
    }
  };

  const token = await getAuthTokenFromStorage();
  if (!withoutAuthorization) {
    refuseAfterLogout();
    if (token === null) {
      throw new Error(JSON.stringify({ message: 'Token not found', url: path }));
    }
  }

  const metric = startHttpMetric(path, method);
  const headers = asHeaders({
    ...standardHeaders(withoutAuthorization ? null : token),
    ...extraHeaders,
  });
  const response = await requestWrapper(
    { method: method.toLowerCase(), url: `${apiBasePath}${path}`, headers, ...content },
    metric,
  );
  if (headers.authorization !== undefined) refuseAfterLogout();
  return response;
};

type Id = number | string;
type PathOf<Method extends HttpMethod> = EndpointName extends infer Name
  ? Name extends `${Method} ${infer Path}`
    ? Path
    : never
  : never;
/** The path as the contract names it. One with ":id" comes together with the id. */
type Target<Method extends HttpMethod> =
  PathOf<Method> extends infer Path
    ? Path extends `${string}/:id/${string}`
      ? readonly [path: Path, id: Id]
      : Path
    : never;
type NameOf<Method extends HttpMethod, To> = Extract<
  EndpointName,
  `${Method} ${To extends readonly [infer Path extends string, Id] ? Path : To & string}`
>;
type Optional<T, Rest extends unknown[]> = undefined extends T
  ? [content?: T | null, ...Rest]
  : [content: T, ...Rest];
type Answer<Name extends EndpointName> = Promise<ApiResponse<Reply<Name>>>;

const callEndpoint = async (
  method: HttpMethod,
  target: string | readonly [string, Id],
  content: Pick<AxiosRequestConfig, 'params' | 'data'>,
  withoutAuthorization?: boolean,
  extraHeaders?: ExtraHeaders,
) => {
  const [path, id = ''] = typeof target === 'string' ? [target] : target;
  const response = await callApi(
    method,
    path.replace(':id', encodeURIComponent(id)),
    content,
    withoutAuthorization,
    extraHeaders,
  );
  const shape = endpoints[`${method} ${path}` as EndpointName]?.shape;
  if (shape && !hasShape(response.data, shape)) throw lostConnection(`Not the answer of ${path}`);
  return response;
};

export function apiGet<const To extends Target<'GET'>>(
  target: To,
  ...rest: Optional<Query<NameOf<'GET', To>>, [withoutAuthorization?: boolean]>
): Answer<NameOf<'GET', To>>;
export function apiGet(
  target: string,
  params?: QueryParams | null,
  withoutAuthorization?: boolean,
): Promise<ApiResponse>;
export function apiGet(
  target: string | readonly [string, Id],
  params?: QueryParams | null,
  withoutAuthorization?: boolean,
): Promise<ApiResponse> {
  return callEndpoint('GET', target, { params }, withoutAuthorization);
}

type CallWithBody<Method extends HttpMethod> = <const To extends Target<Method>>(
  target: To,
  ...rest: Optional<
    Body<NameOf<Method, To>>,
    [withoutAuthorization?: boolean, extraHeaders?: ExtraHeaders]
  >
) => Answer<NameOf<Method, To>>;
type LegacyCall = (
  target: string,
  data?: Content,
  withoutAuthorization?: boolean,
  extraHeaders?: ExtraHeaders,
) => Promise<ApiResponse>;

const withBody = <Method extends HttpMethod>(method: Method) =>
  ((target: string | readonly [string, Id], data?: Content, ...rest: [boolean?, ExtraHeaders?]) =>
    callEndpoint(method, target, { data }, ...rest)) as CallWithBody<Method> & LegacyCall;

export const apiPost = withBody('POST');
export const apiPatch = withBody('PATCH');
export const apiDelete = withBody('DELETE');

export const getExternalUrl = (
  url: string,
  params?: QueryParams | null,
  headers: ApiRequestHeaders = {},
): Promise<ApiResponse> =>
  requestWrapper({ method: 'get', url, params, headers }, startHttpMetric(url, 'GET'));

export const postExternalUrl = (
  url: string,
  data: Content,
  headers: ApiRequestHeaders = {},
  onUploadProgress?: (progress: UploadProgress) => void,
): Promise<ApiResponse> =>
  requestWrapper(
    { method: 'post', url, data, headers, onUploadProgress },
    startHttpMetric(url, 'POST'),
  );

export const firebasePostCall = (functionName: string, data: Content): Promise<ApiResponse> =>
  httpClient.post(`${UrlConfig.firebaseUrlBase}/${functionName}`, data);
