import type {
  ExpenseReminderPayload,
  IncomeReminder,
} from '../../../src/contract/records/reminders';
import { readBody } from '../../contract';
import { remindersOf } from '../../domain/reminders';
import type { Feature } from '../../feature';
import { isDay, text } from '../../http';

const isReviewReminder = (body: object): body is ExpenseReminderPayload =>
  ['frequency', 'type', 'time', 'habit'].every((name) => text(Object(body)[name]));

const STATUSES = ['ACTIVE', 'RECEIVED_ON_TIME', 'RECEIVED_LATE'] as const;

const routes: Feature['routes'] = (router, { store }) => {
  router.get('/earning_tracker/get_reminders/', (c) =>
    c.json({ reminders: remindersOf(c.get('user')).incomeReminders }),
  );

  router.post('/earning_tracker/create_reminder/', async (c) => {
    const body = await readBody(c);
    const amount = Number(body.amount_to_receive);
    if (!isDay(body.expected_date) || !Number.isFinite(amount)) {
      return c.json({ detail: 'amount_to_receive and expected_date are needed.' }, 400);
    }
    const reminder: IncomeReminder = {
      id: store.newId(),
      status: 'ACTIVE',
      amount_received_from: text(body.amount_received_from),
      amount_to_receive: amount,
      expected_date: body.expected_date,
    };
    remindersOf(c.get('user')).incomeReminders.push(reminder);
    store.save();
    return c.json(reminder, 201);
  });

  router.patch('/earning_tracker/update_reminder/', async (c) => {
    const body = await readBody(c);
    const { incomeReminders } = remindersOf(c.get('user'));
    const reminder = incomeReminders.find(({ id }) => id === Number(body.id));
    if (!reminder) return c.json({ detail: 'No such reminder.' }, 404);
    const status = STATUSES.find((one) => one === body.status);
    if (status) reminder.status = status;
    if (text(body.amount_received_from)) {
      reminder.amount_received_from = text(body.amount_received_from);
    }
    if (Number.isFinite(body.amount_to_receive)) {
      reminder.amount_to_receive = Number(body.amount_to_receive);
    }
    if (isDay(body.expected_date)) reminder.expected_date = body.expected_date;
    store.save();
    return c.json({});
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
    const body = await readBody(c);
    if (!isReviewReminder(body)) {
      return c.json({ detail: 'frequency, type, time and habit are needed.' }, 400);
    }
    remindersOf(c.get('user')).reviewReminder = body;
    store.save();
    return c.json({}, 201);
  });

  router.delete('/reminder/delete/', (c) => {
    remindersOf(c.get('user')).reviewReminder = null;
    store.save();
    return c.json({});
  });

  router.get('/users/reminder_habits/', (c) =>
    c.json({ habits: remindersOf(c.get('user')).customHabits }),
  );

  router.post('/users/add_new_habit/', async (c) => {
    const habit = text((await readBody(c)).habit);
    if (!habit) return c.json({ detail: 'habit is needed.' }, 400);
    const { customHabits } = remindersOf(c.get('user'));
    if (!customHabits.includes(habit)) customHabits.push(habit);
    store.save();
    return c.json({}, 201);
  });
};

export const reminders: Feature = { routes };
