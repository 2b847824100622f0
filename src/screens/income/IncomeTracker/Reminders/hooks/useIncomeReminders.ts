/*
 * Loads the reminders, keeps them in state and sends changes to the backend. A change starts its
 * request at once, shows in the list without waiting for the reply, and is undone if the request
 * fails. Reminders that leave the active tab are first named in leavingIds, so that their cards
 * can slide out before the list changes.
 */
import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import type { IncomeReminder } from '@/contract/records/reminders';
import { useQuery } from '@/kit/hooks';
import { useStable } from '@/kit/hooks/useStable';
import { captureSentryException } from '@/services/analytics/sinks';
import {
  deleteIncomeReminder,
  getIncomeReminders,
  updateIncomeReminder,
} from '@/services/api/reminders';
import { notifyError } from '@/services/notices';

type Id = IncomeReminder['id'];
export type ReminderChanges = Partial<IncomeReminder>;

/**
 * ActiveCard animates for exactly this time, so both must use the same constant, or cards would
 * vanish midway or linger off screen.
 */
export const SLIDE_MS = 400;
const FADE_MS = 300;
const { create, Types, Properties } = LayoutAnimation;

const fadeNextLayout = (type: 'linear' | 'easeInEaseOut') =>
  LayoutAnimation.configureNext(create(FADE_MS, Types[type], Properties.opacity));

/** Whether the backend took it; if not, the user hears of it. */
const isSaved = async (request: Promise<unknown>, errorName: string) => {
  // Turns a failure into false, so callers can leave the promise pending during a slide without an
  // unhandled rejection.
  try {
    await request;
    return true;
  } catch (error) {
    captureSentryException(error, errorName);
    notifyError('Your reminder could not be changed. Please try again.');
    return false;
  }
};

/**
 * Collects the old values of just the changed fields: for { status: 'RECEIVED_LATE' } on an active
 * reminder it gives { status: 'ACTIVE' }. Undoing with it leaves other fields alone.
 */
const valuesBefore = (reminder: IncomeReminder, changes: ReminderChanges): ReminderChanges =>
  Object.fromEntries(
    Object.keys(changes).map((field) => [field, reminder[field as keyof IncomeReminder]]),
  );

/** The reminders of the open screen. What changes shows at once and comes back when refused. */
export const useIncomeReminders = () => {
  const [reminders, setReminders] = useState<IncomeReminder[]>([]);
  const [leavingIds, setLeavingIds] = useState<readonly Id[]>([]);

  const { error, overlayProps, reFetch } = useQuery({
    queryFn: async () => {
      const reply = await getIncomeReminders();
      // Reached only after a successful reply, so a failed reload keeps the list shown before.
      setReminders(reply.data.reminders);
      return reply;
    },
  });
  useEffect(() => {
    if (error) captureSentryException(error, 'getIncomeReminders');
  }, [error]);

  const change = (id: Id, changes: ReminderChanges) =>
    setReminders((list) => list.map((one) => (one.id === id ? { ...one, ...changes } : one)));

  // Resolves after the slide and the change of the list. The fade is set up directly before onGone
  // because it applies to the next layout only.
  const slideOut = async (id: Id, onGone: () => void) => {
    setLeavingIds((ids) => [...ids, id]);
    await new Promise((resolve) => setTimeout(resolve, SLIDE_MS));
    fadeNextLayout('linear');
    onGone();
    // Without this, a reminder restored after a refusal would still count as leaving and slide out
    // again.
    setLeavingIds((ids) => ids.filter((other) => other !== id));
  };

  // The form calls back long after the list has been drawn anew.
  const operations = useStable({
    updateReminder: async (id: Id, changes: ReminderChanges) => {
      const reminder = reminders.find((one) => one.id === id);
      if (!reminder) return;
      // Started before the slide, so the two overlap: a request of 300 ms and a slide of 400 ms
      // take 400 together. The id comes last and wins over one in changes.
      const saving = isSaved(updateIncomeReminder({ ...changes, id }), 'updateIncomeReminder');
      // A change that carries the status ACTIVE keeps its card in the list, so it shows at once
      // without a slide.
      if (changes.status === 'ACTIVE') change(id, changes);
      else await slideOut(id, () => change(id, changes));
      if (!(await saving)) change(id, valuesBefore(reminder, changes));
    },
    deleteReminder: async (id: Id) => {
      // The place counts in the full list, received ones included. Deleting B from A, B, C
      // remembers 1, and a refusal puts B back between A and C. An unknown id gives -1, finds no
      // reminder and sends nothing.
      const place = reminders.findIndex((one) => one.id === id);
      const reminder = reminders[place];
      if (!reminder) return;
      const saving = isSaved(deleteIncomeReminder({ id }), 'deleteIncomeReminder');
      await slideOut(id, () => setReminders((list) => list.filter((one) => one.id !== id)));
      if (!(await saving))
        setReminders((list) => [...list.slice(0, place), reminder, ...list.slice(place)]);
    },
  });

  return {
    reminders,
    leavingIds,
    overlayProps,
    reloadReminders: reFetch,
    // Changes the list only and sends no request, so the caller must hand in a reminder complete
    // with its id.
    appendReminder: (reminder: IncomeReminder) => {
      fadeNextLayout('easeInEaseOut');
      setReminders((list) => [...list, reminder]);
    },
    ...operations,
  };
};
