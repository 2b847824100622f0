import { userState } from '../../domain/userState';
import type { Feature } from '../../feature';
import { readBody, text } from '../../http';

interface IncomeReminder {
  id: number;
  amount_received_from: string;
  amount_to_receive: number;
  expected_date: string;
}

interface Reminders {
  incomeReminders: IncomeReminder[];
  reviewReminder: Record<string, unknown> | null;
}

const remindersOf = userState((): Reminders => ({ incomeReminders: [], reviewReminder: null }));

const routes: Feature['routes'] = (router, { store }) => {
  router.get('/earning_tracker/get_reminders/', (c) =>
    c.json({ reminders: remindersOf(c.get('user')).incomeReminders }),
  );

  router.post('/earning_tracker/create_reminder/', async (c) => {
    const body = await readBody(c);
    const reminder: IncomeReminder = {
      id: store.newId(),
      amount_received_from: text(body.amount_received_from),
      amount_to_receive: Number(body.amount_to_receive) || 0,
      expected_date: text(body.expected_date),
    };
    remindersOf(c.get('user')).incomeReminders.push(reminder);
    store.save();
    return c.json(reminder, 201);
  });

  router.patch('/earning_tracker/update_reminder/', async (c) => {
    const body = await readBody(c);
    const reminder = remindersOf(c.get('user')).incomeReminders.find(
      ({ id }) => id === Number(body.id),
    );
    if (!reminder) return c.json({ detail: 'No such reminder.' }, 404);
    Object.assign(reminder, body, { id: reminder.id });
    store.save();
    return c.json(reminder);
  });

  router.delete('/earning_tracker/delete_reminder/', async (c) => {
    const reminders = remindersOf(c.get('user'));
    const id = Number((await readBody(c)).id);
    reminders.incomeReminders = reminders.incomeReminders.filter((reminder) => reminder.id !== id);
    store.save();
    return c.json({});
  });

  router.get('/reminder/get/', (c) => c.json(remindersOf(c.get('user')).reviewReminder ?? {}));

  router.post('/reminder/', async (c) => {
    const reminder = await readBody(c);
    remindersOf(c.get('user')).reviewReminder = reminder;
    store.save();
    return c.json(reminder, 201);
  });

  router.delete('/reminder/delete/', (c) => {
    remindersOf(c.get('user')).reviewReminder = null;
    store.save();
    return c.json({});
  });
};

export const reminders: Feature = { routes };
