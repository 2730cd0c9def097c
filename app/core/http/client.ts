import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { emit } from '../events';
import { BaseInfo, context } from '../session/context';
import { globalToast } from '../toast';
import { APIS } from './apis';
import { CutOff, Explained, Interrupted, RequestFailed, Unanswered } from './failures';
import { logFailure, logReply } from './log';
import { queryText } from './queryText';
import { goesOn, sendUntil } from './sending';
import { tellTextMessage } from './textMessages';

export type ApiResponse<T = unknown> = { status: string; message: string | null; result: T };

/** The status of every answer that isn't a refusal. */
export const DONE = 'C0000';

const SESSION_ENDED = ['E0004', 'E0008', 'INFO18', 'INFO02'];
const FACE_REQUIRED = ['E0080', 'E0081', 'E0082'];

const HTTP_TEXTS: Record<number, string> = {
  400: '请求错误(400)',
  401: '未获取到用户信息，请重新登录',
  403: '权限不足',
  404: '请求出错(404)',
  408: '请求超时(408)',
  413: '文件过大(413)',
  500: '服务器错误(500)',
  501: '服务未实现(501)',
  502: '网络错误(502)',
  503: '服务不可用(503)',
  504: '网络超时(504)',
  505: 'HTTP版本不受支持(505)',
};

export const http = axios.create({
  params: {},
  paramsSerializer: { serialize: queryText },
  // The session travels in a header. Looking for a cookie first would hold every request back.
  withXSRFToken: false,
});

let deviceCode = '';
let installed: { request: number; response: number } | undefined;
// Aborts all open requests when the server ends the session or demands a face check.
let shared = new AbortController();

/** Sets the session for all further requests. An empty `managerSid` ends it. */
function setup({ managerSid, imeiCode }: { managerSid: string; imeiCode?: string }) {
  // What the end of an earlier session has blocked is free in a new one.
  if (managerSid && shared.signal.aborted) shared = new AbortController();
  context.managerSid = managerSid;
  deviceCode = !imeiCode || imeiCode === 'undefined' ? '' : imeiCode;
  context.imeiCode = deviceCode;
}

/** Lets requests through again after the server has ended a session. */
function initInterceptors() {
  if (installed) {
    http.interceptors.request.eject(installed.request);
    http.interceptors.response.eject(installed.response);
  }
  shared = new AbortController();
  installed = {
    request: http.interceptors.request.use(addSession),
    response: http.interceptors.response.use(readStatus, explainFailure),
  };
}

export const httpSetup = { setup, initInterceptors };

// Only the back office may see the session's headers. Addresses without a host go there.
const isForBackOffice = (config: InternalAxiosRequestConfig) =>
  !/^(https?:)?\/\//i.test(config.url ?? '') || config.url!.startsWith(context.baseURL + '/');

const isOfThisSession = (config: InternalAxiosRequestConfig) =>
  config.headers.get('X-ID') === context.managerSid;

/** What he asked for must not reach the screens of this one. */
const isOfEarlierBroker = (config: InternalAxiosRequestConfig) =>
  isForBackOffice(config) && !isOfThisSession(config);

/** All that is left to tell of his request: his form has to know whether the office may have stored it. */
const endOf = (config: InternalAxiosRequestConfig, mayBeStored: boolean) =>
  mayBeStored && goesOn(config) ? new CutOff() : new Interrupted();

function addSession(config: InternalAxiosRequestConfig) {
  const send = sendUntil([config.signal, shared.signal], axios.getAdapter(config.adapter));
  config.adapter = (sent) =>
    send(sent).catch((error) => {
      throw error instanceof Unanswered && isOfEarlierBroker(sent) ? endOf(sent, true) : error;
    });
  config.signal = undefined;
  if (!isForBackOffice(config)) return config;
  config.headers.set('X-SOURCE', 'KIV_APP');
  // A log-out brings the id of the session that it ends.
  if (!config.headers.has('X-ID')) config.headers.set('X-ID', context.managerSid);
  config.headers.set('imeiCode', deviceCode);
  // An Android would keep the answers in a file, in clear text, also after he has signed out.
  config.headers.set('Cache-Control', 'no-cache, no-store');
  return config;
}

/** This path answers the address of a picture without an envelope. Only its refusals have one. */
const isBareAddress = ({ config, data }: AxiosResponse) =>
  config.url === APIS.getOriginalImage && typeof data === 'string' && /^(https?:)?\/\/\S+$/i.test(data);

function readStatus(response: AxiosResponse<ApiResponse>) {
  logReply(response);
  tellTextMessage(response);
  if (!isForBackOffice(response.config)) return response;
  if (isBareAddress(response)) response.data = { status: DONE, message: null, result: response.data };
  const { status, message } = response.data ?? {};
  if (isOfEarlierBroker(response.config)) throw endOf(response.config, status === DONE);
  // Not from the back office: a gateway under maintenance or a hotel's Wi-Fi has answered.
  if (typeof status !== 'string') throw new RequestFailed('当前网络异常！', response.status);
  // Without a session there is none to end: the sign-in screen shows the message.
  if (context.managerSid && SESSION_ENDED.includes(status)) {
    // The screens keep quiet about it, so the broker learns here why he has to sign in again.
    if (message) globalToast.show(message);
    const ended = context.managerSid;
    setTimeout(() => {
      // By now the broker may have signed out, or in again.
      if (context.managerSid === ended) emit('Logout');
    }, 500);
    shared.abort(new Interrupted('中止请求，原因：' + message));
    throw new Interrupted();
  }
  if (FACE_REQUIRED.includes(status)) {
    // An open face check sends requests of its own, which must go on.
    if (!BaseInfo.isFaceVerifing) {
      shared.abort(new Interrupted('中止请求，原因：人脸认证'));
      shared = new AbortController();
    }
    emit('FaceVerification', { status });
    throw new Interrupted('人脸认证失败' + response.config.url);
  }
  return response;
}

/** Axios hasn't parsed an answer that came after the waiting had ended. */
const unpacked = (response: AxiosResponse): AxiosResponse => ({
  ...response,
  data: typeof response.data === 'string' ? JSON.parse(response.data) : response.data,
});

function explainFailure(error: AxiosError | Interrupted | Explained) {
  logFailure(error);
  if (error instanceof Unanswered && error.late)
    error.hear(error.late.then((late) => readStatus(unpacked(late as AxiosResponse)), explainFailure));
  if (error instanceof Interrupted || error instanceof Explained) throw error;
  const code = error.response?.status;
  // With these a gateway says that the office behind it gave no answer.
  const isUnanswered = code === 502 || code === 504;
  if (error.config && isOfEarlierBroker(error.config)) throw endOf(error.config, isUnanswered);

  const text = code ? (HTTP_TEXTS[code] ?? `请求出错(${code})`) : '连接服务器失败';
  if (code === 401 && context.managerSid && error.config && isOfThisSession(error.config)) {
    globalToast.show(text);
    emit('Logout');
  }
  throw isUnanswered ? new Unanswered(text, code) : new RequestFailed(text, code);
}
