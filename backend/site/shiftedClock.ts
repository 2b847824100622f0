/** Runs before anything else, so that all of the app lives on the backend's day. */
export const shiftClock = (offset: number) => `
  const now = Date.now.bind(Date);
  Date.now = function () { return now() + ${offset}; };
  Date = Date.prototype.constructor = new Proxy(Date, {
    construct: function (target, values, created) {
      return Reflect.construct(target, values.length ? values : [target.now()], created);
    },
    apply: function (target) { return new target(target.now()).toString(); },
  });`;

/** A page whose clock is ahead by so many milliseconds. */
export const withShiftedClock = (html: string, offset: number) =>
  offset === 0 ? html : html.replace('<head>', `<head><script>{${shiftClock(offset)}}</script>`);
