/** An event on its way to the measurement services. */
export type AnalyticsRecord = {
  eventName: string;
  finalEventName?: string;
  finalParams: Record<string, unknown>;
  platformsInfo?: Record<string, boolean>;
  paramsWithAppVersion: Record<string, unknown>;
};

type AnalyticsLog = (record: AnalyticsRecord) => void;

const waiting: AnalyticsRecord[] = [];
let sink: AnalyticsLog | undefined;

/** The restore may end before the services' own modules are loaded: its events wait here for them. */
export const bindAnalyticsLog = (log: AnalyticsLog) => {
  sink = log;
  for (const record of waiting.splice(0)) log(record);
};

export const analyticsLog: AnalyticsLog = (record) => {
  if (sink) sink(record);
  else waiting.push(record);
};
