import axios, { type AxiosProgressEvent, type AxiosRequestConfig } from 'axios';

import { UrlConfig, VelmorConfig } from '@/constants/buildConfig';
import {
  getNonSensitiveErrStringForLogging,
  isAuthTokenExpectedToBePresent,
} from '@/constants/helpers/shared';
import { currentAppState } from '@/platform/appState';
import { hasActiveTransaction } from '@/platform/crashReporting';
import { device } from '@/platform/device';
import { type HttpMethod, type HttpMetric, startHttpMetric } from '@/platform/httpMetrics';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException, startSentryTransaction } from '@/services/analytics/sinks';
import { getAuthToken } from '@/services/storage/authToken';
import { getState } from '@/store/storeRef';

import { currentLogoutCount } from './logoutCount';
import { type QueryParams, toQueryString } from './queryString';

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
type Body = object | null;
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

const measurePayload = (metric: HttpMetric, headers?: Record<string, any>) => {
  const size = Number.parseInt(headers?.['content-length'], 10);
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
    const response = await httpClient.request(request);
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

export const apiGet = (path: string, params?: QueryParams | null, withoutAuthorization = false) =>
  callApi('GET', path, { params }, withoutAuthorization);

const withBody =
  (method: HttpMethod) =>
  (path: string, data?: Body, withoutAuthorization = false, extraHeaders: ExtraHeaders = {}) =>
    callApi(method, path, { data }, withoutAuthorization, extraHeaders);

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
  data: Body,
  headers: ApiRequestHeaders = {},
  onUploadProgress?: (progress: UploadProgress) => void,
): Promise<ApiResponse> =>
  requestWrapper(
    { method: 'post', url, data, headers, onUploadProgress },
    startHttpMetric(url, 'POST'),
  );

export const firebasePostCall = (functionName: string, data: Body): Promise<ApiResponse> =>
  httpClient.post(`${UrlConfig.firebaseUrlBase}/${functionName}`, data);
