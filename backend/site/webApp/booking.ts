/*
 * Plays the scheduling service: it offers times, books or moves a call, and leads the user on to
 * the website's confirmation page. The form sends its values to /scheduling/booked, which checks
 * them, changes the store and answers with a page that does the redirect. That page either moves
 * itself or, when embedded by the widget, sends messages to the page around it. The query value
 * embed_type tells the two cases apart and is carried through the form.
 */
import { randomUUID } from 'node:crypto';
import { addDays, isWeekend } from 'date-fns';
import { html } from 'hono/html';
import type { Backend } from '../../backend';
import { bookCall, findBooking, moveCall } from '../../domain/bookings';
import type { Booking } from '../../domain/types';
import type { Router } from '../../http';
import { page } from '../pages';
import { originOfPages } from '../pagesOrigin';
import { sendPage } from '../safety';

/** In UTC, so that it is day in all states. */
const HOURS = [17, 18.5, 21];

/** Three times a day on the next three working days. */
const offeredTimes = (now: number) => {
  // Seven days in a row hold five working days, so three are always left. From a Thursday these
  // are Friday, Monday and Tuesday.
  const days = Array.from({ length: 7 }, (_, place) => addDays(now, place + 1))
    .filter((day) => !isWeekend(day))
    .slice(0, 3);
  // The hour is given as minutes because Date.UTC drops fractions: 18.5 becomes 1110 minutes,
  // which is 18:30.
  return days.flatMap((day) =>
    HOURS.map((hour) => Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), 0, hour * 60)),
  );
};

/**
 * With "moved" the form changes that booking; without it, it makes a new one.
 */
type Form = { title: string; query: Record<string, string>; moved?: Booking };

/**
 * Times are written in ISO form and put into the local time of the browser by the script, while
 * the radio buttons keep the milliseconds. The first time is preselected, so a time is always
 * sent. A move asks for no name or email and sends the id of the old invitee instead. Each drawing
 * of the form gets a fresh invitee id, which becomes that of the booking.
 */
const formPage = ({ title, query, moved }: Form, now: number) =>
  page(
    title,
    String(html`
<style>
  a { color: inherit; }
  label { display: block; margin: 12px 0; }
  input[type=radio] { accent-color: #4affe0; }
  label.time { padding: 12px; border-radius: 8px; background: #212121; }
  input:not([type=radio]) { display: block; box-sizing: border-box; width: 100%; padding: 12px; border: 1px solid #333; border-radius: 8px; font: inherit; background: #1a1a1a; color: inherit; }
</style>
<h1>${title}</h1>
<p>This page stands for that of the scheduling service.</p>
<form action="/scheduling/booked">
${offeredTimes(now).map(
  (time, place) =>
    html`<label class="time"><input type="radio" name="time" value="${time}" ${
      place === 0 ? 'checked' : ''
    }> <time>${new Date(time).toISOString()}</time></label>`,
)}
${
  moved
    ? html`<input type="hidden" name="moved" value="${moved.calendly_invitee_uuid}">`
    : html`<label>Name <input name="name" value="${query.name ?? ''}" required></label>
<label>Email <input type="email" name="email" value="${query.email ?? ''}" required></label>
<label>Phone number <input type="tel" name="a1" value="${query.a1 ?? ''}"></label>`
}
<input type="hidden" name="invitee" value="${randomUUID()}">
<input type="hidden" name="embed_type" value="${query.embed_type ?? ''}">
<button class="main">${moved ? 'Move the call' : 'Book the call'}</button>
</form>
<a href="/website/privacy">Privacy</a>`),
    `document.querySelector('form').onsubmit = function (event) {
    event.preventDefault();
    // A browser's back button would otherwise lead through the page, below the screen it opened.
    location.replace(this.action + '?' + new URLSearchParams(new FormData(this)));
  };
  document.querySelectorAll('time').forEach(function (time) {
    time.textContent = new Date(time.textContent).toLocaleString('en-US',
      { weekday: 'short', month: 'short', day: 'numeric', hour: 'numeric', minute: '2-digit' });
  });`,
  );

/**
 * An embedded page must not leave its frame, so it first reports the booking to its parent and 300
 * ms later asks for the redirect. The pause gives the parent time to handle the first message
 * before it moves away. Otherwise the page replaces itself and leaves no entry in the history.
 */
const bookedPage = (booking: Booking, redirect: string, isEmbedded: boolean) =>
  page(
    'Call booked',
    String(html`<h1>Your call is booked</h1>
<p id="call" data-redirect="${redirect}" data-embedded="${isEmbedded ? 'yes' : ''}"
 data-event="${booking.calendly_event_uuid}" data-invitee="${booking.calendly_invitee_uuid}">One moment…</p>`),
    `var call = document.getElementById('call').dataset;
  if (call.embedded) {
    parent.postMessage({ event: 'calendly.event_scheduled', payload: {
      event: { uri: location.origin + '/scheduled_events/' + call.event },
      invitee: { uri: location.origin + '/invitees/' + call.invitee },
    } }, '*');
    setTimeout(function () { parent.postMessage({ redirect: call.redirect }, '*'); }, 300);
  } else location.replace(call.redirect);`,
  );

/**
 * The texts go through the html tag, which escapes them.
 */
const refusalPage = (title: string, advice: string) =>
  page(title, String(html`<h1>${title}</h1><p>${advice}</p>`));

/** Draws a page of the service within a page of others, and moves that one after a booking. */
const WIDGET = `document.querySelectorAll('.calendly-inline-widget').forEach(function (place) {
  var frame = document.createElement('iframe');
  var address = new URL(place.dataset.url);
  address.searchParams.set('embed_type', 'Inline');
  frame.src = address;
  frame.title = 'Schedule a call';
  frame.style = 'display: block; width: 100%; height: 100%; border: 0';
  place.appendChild(frame);
  addEventListener('message', function (event) {
    if (event.source !== frame.contentWindow || !event.data.redirect) return;
    location.href = new URL(event.data.redirect, location.href);
  });
});`;

/** The scheduling service, as far as the app sees it. */
export const bookingPages = (
  router: Router,
  { store, now }: Backend,
  pagesPort: (() => number | undefined) | undefined,
) => {
  // Drops the frame-ancestors rule from these pages, so that pages of any origin can embed them.
  const rules = { fitsAnywhere: true };
  router.get('/scheduling/widget.js', (c) =>
    c.body(WIDGET, 200, { 'content-type': 'text/javascript', 'cache-control': 'no-cache' }),
  );

  router.get('/scheduling/reschedulings/:invitee', (c) => {
    const moved = findBooking(store, c.req.param('invitee'));
    if (!moved) {
      // The status is set beforehand because sendPage takes none.
      c.status(404);
      const advice = 'Go back to schedule another one.';
      return sendPage(c, refusalPage('This call is no longer booked', advice), rules);
    }
    return sendPage(
      c,
      formPage({ title: 'Move your call', query: c.req.query(), moved }, now()),
      rules,
    );
  });

  // No POST: a frame in a sandbox has no origin that this backend would take one from.
  router.get('/scheduling/booked', (c) => {
    const { time, email = '', invitee = '', moved, embed_type } = c.req.query();
    // A missing or unreadable time becomes NaN. NaN is not greater than anything, so the negated
    // comparison below refuses it, which "start <= now()" would not do.
    const start = Number(time);
    const known = moved === undefined ? undefined : findBooking(store, moved);
    // A new booking needs an email and a move needs a booking that is still known; both need an
    // invitee id and a time to come.
    if (!(start > now()) || !invitee || (moved === undefined ? !email : !known)) {
      c.status(400);
      const advice = 'Go back and choose another time.';
      return sendPage(c, refusalPage('This call cannot be booked', advice), rules);
    }
    // A move works on the booking that was found, and the redirect is built only after that.
    if (known) moveCall(store, known, invitee, start);
    const booking = known ?? bookCall(store, invitee, email, start);
    const query = new URLSearchParams({
      invitee_email: booking.invitee_email,
      event_start_time: booking.start_time,
      invitee_uuid: booking.calendly_invitee_uuid,
    });
    // The browser app hears only pages at the website's own address.
    const isInApp = !embed_type && c.req.header('sec-fetch-dest') === 'iframe';
    // Left empty outside the app's frame, which makes the redirect a path on the present origin,
    // such as "/website/call-booked?…". In the frame the origin of the pages is put before it.
    const site = (isInApp && originOfPages(c, pagesPort?.())) || '';
    const redirect = `${site}/website/call-booked?${query}`;
    return sendPage(c, bookedPage(booking, redirect, Boolean(embed_type)), rules);
  });

  // Has to stay last: ":kind" would also match "widget.js" and "booked". The kind itself is not
  // looked at, so each address of this form gets the same booking form.
  router.get('/scheduling/:kind', (c) =>
    sendPage(c, formPage({ title: 'Book a call with a CPA', query: c.req.query() }, now()), rules),
  );
};
