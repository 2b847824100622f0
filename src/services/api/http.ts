/*
 * Sends the app's requests and hands back their replies. A contract call enters at `apiGet`,
 * `apiPost`, `apiPatch` or `apiDelete` and passes through `callEndpoint`, which fills in the path
 * and checks the reply, then `callApi`, which adds token and headers, then `requestWrapper`, which
 * limits, measures and sends it. The external calls join only at `requestWrapper`, so they carry
 * neither the token nor the standard headers, and their replies are not checked against a shape.
 * `firebasePostCall` goes straight to the shared client.
 */
import axios, { type AxiosProgressEvent, type AxiosRequestConfig } from 'axios';

import { UrlConfig, VelmorConfig } from '@/constants/buildConfig';
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { createId } from '@/constants/helpers/ids';
import { isAuthTokenExpectedToBePresent } from '@/constants/helpers/season';
import {
  type Body,
  type EndpointName,
  endpoints,
  type Query,
  type Reply,
} from '@/contract/endpoints';
import { FORM_ID_HEADER } from '@/contract/formId';
import { hasShape, withoutOther } from '@/contract/shapes';
import { currentAppState } from '@/platform/appState';
import { hasActiveTransaction } from '@/platform/crashReporting';
import { device } from '@/platform/device';
import { type HttpMethod, type HttpMetric, startHttpMetric } from '@/platform/httpMetrics';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException, startSentryTransaction } from '@/services/analytics/sinks';
import { getAuthToken } from '@/services/storage/authToken';
import { getState } from '@/store/storeRef';
import type { Arguments, Id, NameOf, Target } from './contractTypes';
import { currentLogoutCount } from './logoutCount';
import { lostConnection, withTimeLimit } from './lostConnection';
import { type QueryParams, toQueryString } from './queryString';

export type ApiResponse<T = unknown> = {
  status: number;
  data: T;
  headers: Partial<Record<string, unknown>>;
};

/**
 * Caught errors are cast to this type without a check, so both optional fields can be missing. The
 * plain errors thrown in `callApi` have neither, which is how `isAnswerLost` tells them from a
 * request that went out.
 */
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

/**
 * A failed read ends as null instead of throwing, and is reported only where a token was expected.
 * `callApi` turns that null into an error for calls that need authorization.
 */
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

/**
 * Null and undefined drop the header altogether, while zero and the empty string stay: `{ a: 0, b:
 * null }` becomes `{ a: '0' }`. A null authorization therefore leaves no header instead of the
 * text "null".
 */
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

/**
 * Without a content length the parse gives NaN and no size is set; '512' sets 512.
 */
const measurePayload = (metric: HttpMetric, headers: ApiResponse['headers'] = {}) => {
  const size = Number.parseInt(String(headers['content-length']), 10);
  if (!Number.isNaN(size)) metric.setResponsePayloadSize(size);
};

/**
 * Expects a metric that is already started and stops it on success and failure alike, so each call
 * needs a metric of its own.
 */
export const requestWrapper = async (
  request: AxiosRequestConfig,
  metric: HttpMetric,
): Promise<ApiResponse> => {
  const transaction = hasActiveTransaction()
    ? null
    : startSentryTransaction(`${request.method} ${request.url}`);
  try {
    const { onUploadProgress } = request;
    // The signal and the wrapped progress handler come after the spread, so they replace what the
    // request brought along.
    const response = await withTimeLimit(({ signal, restart }) =>
      httpClient.request({
        ...request,
        signal,
        onUploadProgress:
          onUploadProgress &&
          ((progress) => {
            // Every sign of progress starts the 30 seconds anew, so a long upload may go on while
            // it moves. A call without a progress handler has 30 seconds in all.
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
    // A request that got no answer has no response, so its metric ends with an error text but no
    // code.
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

/** People send a form again, and browsers repeat a broken request by themselves. */
export const ofForm = (formId = createId()) => ({ [FORM_ID_HEADER]: formId });

type CallArguments = [
  content: Pick<AxiosRequestConfig, 'params' | 'data'>,
  withoutAuthorization?: boolean,
  extraHeaders?: ExtraHeaders,
];

const callApi = async (
  method: HttpMethod,
  path: string,
  ...[content, withoutAuthorization = false, extraHeaders = {}]: CallArguments
): Promise<ApiResponse> => {
  // Read before the first await, so that a logout during the token fetch is noticed too.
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

  // Started only after the checks above, so a call refused there leaves no metric running.
  const metric = startHttpMetric(path, method);
  // Later spreads win: a form id in `extraHeaders` replaces the fresh one that each POST gets.
  // That is how a caller keeps one id over several sends.
  const headers = asHeaders({
    ...standardHeaders(withoutAuthorization ? null : token),
    ...(method === 'POST' && ofForm()),
    ...extraHeaders,
  });
  const response = await requestWrapper(
    { method: method.toLowerCase(), url: `${apiBasePath}${path}`, headers, ...content },
    metric,
  );
  // Goes by the headers as sent, so an authorization given through `extraHeaders` counts as well.
  // The backend may already have acted on the request; only its reply is withheld.
  if (headers.authorization !== undefined) refuseAfterLogout();
  return response;
};

/** A 202 may come without content: the backend is still at it. */
const isWithoutContent = ({ status, data }: ApiResponse) =>
  status === 202 && (data === null || data === undefined || data === '');

const isAnswerOf = <Name extends EndpointName>(
  name: Name,
  response: ApiResponse,
): response is ApiResponse<Reply<Name>> =>
  isWithoutContent(response) || hasShape(response.data, endpoints[name].shape);

/**
 * The name is built from the path with `:id` still in it, since that is the key in `endpoints`;
 * only the path that is sent has the id filled in. For `['/bank_statements/:id/', 7]` the name
 * ends in `/:id/` and the request goes to `/bank_statements/7/`.
 */
const callEndpoint = async <Method extends HttpMethod, To extends Target<Method>>(
  method: Method,
  target: To,
  ...more: CallArguments
): Promise<ApiResponse<Reply<NameOf<Method, To>>>> => {
  const [path, id = '']: readonly [string, Id?] = typeof target === 'string' ? [target] : target;
  const name = `${method} ${path}` as NameOf<Method, To>;
  const answer = await callApi(method, path.replace(':id', encodeURIComponent(id)), ...more);
  const response = { ...answer, data: withoutOther(answer.data, endpoints[name].shape) };
  // Thrown as a lost connection because the backend may have done its work: `isAnswerLost` is then
  // true, and `makeSure` looks for the result.
  if (!isAnswerOf(name, response)) throw lostConnection(`Not the answer of ${name}`);
  return response;
};

export const apiGet = <const To extends Target<'GET'>>(
  target: To,
  ...[params, withoutAuthorization]: Arguments<
    Query<NameOf<'GET', To>>,
    [withoutAuthorization?: boolean]
  >
) => callEndpoint('GET', target, { params }, withoutAuthorization);

/**
 * Takes the method first, so that the target's type can still be inferred at each call, and with
 * it the body and reply types.
 */
const withBody =
  <Method extends HttpMethod>(method: Method) =>
  <const To extends Target<Method>>(
    target: To,
    ...[data, ...more]: Arguments<
      Body<NameOf<Method, To>>,
      [withoutAuthorization?: boolean, extraHeaders?: ExtraHeaders]
    >
  ) =>
    callEndpoint(method, target, { data }, ...more);

export const apiPost = withBody('POST');
export const apiPatch = withBody('PATCH');
export const apiDelete = withBody('DELETE');

const isText = (response: ApiResponse): response is ApiResponse<string> =>
  hasShape(response.data, 'text');

/** For paths that the backend itself gives out, of which the contract cannot know. */
export const apiGetText = async (path: string) => {
  const response = await callApi('GET', path, {});
  if (!isText(response)) throw lostConnection(`Not the answer of ${path}`);
  return response;
};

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
