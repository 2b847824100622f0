import type { FinishedSpan, FinishedTransaction, SpanContext, Transaction } from './types';

const startSpan = (context: SpanContext, done: (span: FinishedSpan) => void) => {
  const startedAt = Date.now();
  const data = { ...context.data };
  let isFinished = false;
  return {
    setData: (key: string, value: unknown) => {
      data[key] = value;
    },
    finish: () => {
      if (isFinished) return;
      isFinished = true;
      done({ ...context, data, startedAt, endedAt: Date.now() });
    },
  };
};

/** Measures a stretch of time and what happened in it. Its name may be known only at its end. */
export const createTransaction = (
  firstName: string,
  done: (finished: FinishedTransaction) => void,
): Transaction => {
  let name = firstName;
  const spans: FinishedSpan[] = [];
  return {
    ...startSpan({}, (own) => done({ ...own, name, spans })),
    get name() {
      return name;
    },
    setName: (next) => {
      name = next;
    },
    startChild: (context) => startSpan(context, (span) => spans.push(span)),
  };
};
