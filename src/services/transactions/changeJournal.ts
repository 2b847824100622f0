import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { withinTime } from '@/constants/helpers/withinTime';
import { ABOUT_DECISION } from '@/constants/toasts';
import type { TransactionId } from '@/contract/records/transactions';
import { captureSentryException } from '@/services/analytics/sinks';
import type { ApiError } from '@/services/api/http';
import { currentLogoutCount } from '@/services/api/logoutCount';
import { isAnswerLost } from '@/services/api/lostConnection';
import { bulkEditExpense } from '@/services/api/transactions';
import { notifyError } from '@/services/notices';
import { UNDO_OF_REFUSED_DROPPED } from '@/store/actionTypes';
import { dispatch } from '@/store/storeRef';
import { timeOfDecision } from './decisionTimes';
import { type Change, type Edit, type Entry, isEdit, takeBack, write } from './edits';
import { compareLeft, tellOfDecisionsElsewhere, withValuesBefore } from './leftChanges';
import { noteSavedDecision, readSavedDecisions } from './savedDecisions';
import { inTurn } from './saveTurns';
import { setItemizedObsolete, setTxnTotalSummaryObsolete } from './statuses';
import {
  countChangesElsewhere,
  readLeftChanges,
  storeUnsavedChanges,
  type TransactionChange,
} from './unsavedChanges';

type Callbacks = { onSaved?: () => void; onFailed?: (error: unknown) => void };

let journal: Entry[] = [];
let moment = 0;
const listLoads = new Set<number>();

const since = (edit: Edit) => journal.slice(journal.indexOf(edit) + 1);
const isOfThisSession = (entry: Entry) => entry.session === currentLogoutCount();

const forgetWhatEveryoneKnows = () => {
  const oldestLoad = Math.min(...listLoads);
  journal = journal.filter(
    (entry) =>
      isOfThisSession(entry) && (entry.savedAt === undefined || entry.savedAt > oldestLoad),
  );
};

const unsavedEdits = () =>
  journal.filter(isEdit).filter((edit) => edit.savedAt === undefined && isOfThisSession(edit));

const leftEdits = () => unsavedEdits().filter(({ isLeftOver }) => isLeftOver);

const storeUnsaved = () => storeUnsavedChanges(unsavedEdits().map(withValuesBefore));

/** Takes the place of what has just been said of the decision. */
const tellUser = () =>
  notifyError('Your latest changes could not be saved. Please try again.', ABOUT_DECISION);

/** Before the change had its turn. That was the person's own will, and no failure to report. */
const LOGGED_OUT = new Error('The user has logged out');

const fail = (edit: Edit, error: unknown, onFailed: Callbacks['onFailed']) => {
  if (error !== LOGGED_OUT) captureSentryException(error, 'bulkPartialUpdateFailed');
  const isStillTheirs = isOfThisSession(edit);
  if (isStillTheirs) {
    takeBack(edit, since(edit));
    dispatch({ type: UNDO_OF_REFUSED_DROPPED, change: edit.number });
  }
  journal = journal.filter((entry) => entry !== edit);
  // What an ended session has left in the storage waits for the next sign-in.
  if (!isStillTheirs) return;
  void storeUnsaved();
  if (onFailed) onFailed(error);
  else tellUser();
};

/** A broken connection is often a short one, and the same change can be made twice. */
const SHORT_MS = 5000;

const send = async ({ change: { ids, patch }, madeAt, isLeftOver }: Edit) => {
  const begunAt = Date.now();
  const request = () => bulkEditExpense({ ids, patch_data: patch });
  try {
    await request().catch((error: ApiError) => {
      if (!isAnswerLost(error) || Date.now() - begunAt > SHORT_MS) throw error;
      return request();
    });
  } catch (error) {
    // What is left over is sent again.
    if (!isLeftOver && isAnswerLost(error))
      await noteSavedDecision({ madeAt, ids, patch, isUnanswered: true });
    throw error;
  }
  await noteSavedDecision({ madeAt, ids, patch });
};

const noteAccepted = (edit: Edit) => {
  edit.savedAt = ++moment;
  edit.isLeftOver = false;
  forgetWhatEveryoneKnows();
  void storeUnsaved();
  dispatch(setTxnTotalSummaryObsolete());
  if (edit.change.kind === 'expense') dispatch(setItemizedObsolete());
};

/** Then the session is at fault, not the change: it waits for the person's next sign-in. */
const isSessionOver = (error: unknown) => (error as ApiError).response?.status === 401;

/** Without the category that was chosen for it, no expense becomes a deduction. */
const refuseDeductionsWithout = (refused: Edit, error: unknown) => {
  const { ids, patch } = refused.change;
  if (!patch.irs_category) return;
  const lacking = new Set(ids.filter((id) => !refused.before.get(id)?.irs_category));
  for (const later of since(refused).filter(isEdit)) {
    const { patch: laterPatch, ids: laterIds } = later.change;
    const isDeduction = laterPatch.classification_status === CLASSIFICATION_STATUS.DEDUCTION;
    if (laterPatch.irs_category !== undefined) for (const id of laterIds) lacking.delete(id);
    else if (isDeduction && laterIds.some((id) => lacking.has(id))) later.refusal = error;
  }
};

/**
 * Sends what was left behind and made before this time. Without a connection it waits on: whoever made
 * it believes it done.
 */
const sendLeft = async (time: number, onShown = () => {}) => {
  await takeUpLeft();
  onShown();
  for (const edit of leftEdits()) {
    if (edit.madeAt > time) {
      // Other tabs have their turn first, with what is older.
      resumeLeft();
      return;
    }
    try {
      if (edit.refusal) throw edit.refusal;
      await send(edit);
    } catch (error) {
      refuseDeductionsWithout(edit, error);
      if (!(error as ApiError).response || isSessionOver(error)) throw error;
      fail(edit, error, undefined);
      continue;
    }
    noteAccepted(edit);
  }
};

/** Resolves when the store shows it. */
const resumeLeft = () =>
  new Promise<void>((onShown) => {
    const time = timeOfDecision();
    inTurn(() => sendLeft(time, onShown)).then(onShown, () => onShown());
  });

const sendInTurn = async (edit: Edit) => {
  if (!isOfThisSession(edit)) throw LOGGED_OUT;
  // What cannot be sent now will not go over this one later.
  await sendLeft(edit.madeAt).catch(() => undefined);
  if (edit.refusal) throw edit.refusal;
  await send(edit);
};

const save = async (edit: Edit, { onSaved, onFailed }: Callbacks) => {
  try {
    await inTurn(() =>
      sendInTurn(edit).catch((error) => {
        // Before the next one has its turn.
        refuseDeductionsWithout(edit, error);
        throw error;
      }),
    );
  } catch (error) {
    if (isSessionOver(error)) edit.isLeftOver = true;
    else fail(edit, error, onFailed);
    return;
  }
  noteAccepted(edit);
  onSaved?.();
};

const createEdit = (change: Change, madeAt = timeOfDecision()): Edit => {
  const edit: Edit = {
    session: currentLogoutCount(),
    number: ++moment,
    change,
    madeAt,
    before: new Map(),
    parts: [],
    redo: () => write(edit),
  };
  return edit;
};

/** The latest change of them all, unless the backend has accepted it. */
export const findOpenChange = (ids: TransactionId[]): number | undefined =>
  unsavedEdits()
    .filter(({ change }) => ids.every((id) => change.ids.includes(id)))
    .at(-1)?.number;

/** Changes the store at once. The backend is told of the changes one by one, in their order. */
export const makeChange = (change: TransactionChange, callbacks: Callbacks = {}) => {
  const edit = createEdit(change);
  edit.redo();
  journal.push(edit);
  void storeUnsaved();
  void save(edit, callbacks);
};

/** Takes what is still to be sent, and all since, out of the store and the journal, the newest first. */
const liftUnsent = () => {
  const lifted: Entry[] = [];
  while (unsavedEdits().length > 0) {
    const [newest] = journal.slice(-1);
    if (isEdit(newest) && isOfThisSession(newest)) takeBack(newest, []);
    journal = journal.slice(0, -1);
    lifted.unshift(newest);
  }
  return lifted.filter(isOfThisSession);
};

/** What this tab has still to send keeps its own order. */
const inOrderOfTime = (left: Edit[], own: Entry[]): Entry[] => {
  const merged = own.flatMap((entry) => {
    const isOlder = ({ madeAt }: Edit) => isEdit(entry) && madeAt <= entry.madeAt;
    const later = left.findIndex((one) => !isOlder(one));
    return [...left.splice(0, later < 0 ? left.length : later), entry];
  });
  return [...merged, ...left];
};

/**
 * Shows what closed tabs and an ended session have left. What waits here since is compared anew: other
 * tabs and devices go on deciding.
 */
const takeUpLeft = async () => {
  const session = currentLogoutCount();
  const { changes, forget } = await readLeftChanges();
  const waiting = leftEdits();
  if (changes.length + waiting.length === 0) return;
  const { open, decidedElsewhere } = await compareLeft([
    ...waiting.map(withValuesBefore),
    ...changes,
  ]);
  if (session !== currentLogoutCount()) return;
  const left = open.map(({ madeAt, ...change }) =>
    Object.assign(createEdit(change, madeAt), { isLeftOver: true }),
  );
  const own = liftUnsent().filter((entry) => !isEdit(entry) || !waiting.includes(entry));
  const unsent = inOrderOfTime(left, own);
  journal.push(...unsent);
  for (const entry of unsent) entry.redo();
  await storeUnsaved();
  await forget();
  tellOfDecisionsElsewhere(decidedElsewhere);
};

const LONGEST_WAIT = 3000;

/** Resolves when the store shows them; sends what is waiting for a connection or a sign-in. */
export const resumeUnsavedChanges = async () => {
  await readSavedDecisions();
  const { changes } = await readLeftChanges();
  if (changes.length + leftEdits().length === 0) return;
  await withinTime(resumeLeft(), LONGEST_WAIT).catch(() => undefined);
};

/** Gives how many changes are still not saved once all are answered, or when patience ends. */
export const saveOpenChanges = async (patience: number): Promise<number> => {
  const open = unsavedEdits();
  const time = timeOfDecision();
  const answered = inTurn(() => sendLeft(time));
  await withinTime(answered, patience).catch(() => undefined);
  const unsaved = new Set(
    [...open, ...unsavedEdits()].filter((edit) => edit.savedAt === undefined),
  );
  return unsaved.size + (await countChangesElsewhere());
};

/** By default in any year. */
export const isChangeOpen = (appYear?: number) =>
  unsavedEdits().some(({ change }) => appYear === undefined || change.appYear === appYear);

/** For what the backend knows already, but a list on its way may not. */
export const noteSaved = (redo: () => void) => {
  redo();
  journal.push({ session: currentLogoutCount(), savedAt: ++moment, redo });
  forgetWhatEveryoneKnows();
};

/**
 * While transaction lists are fetched. `redoChanges` is called once they are in the store, with the
 * years that have come: the others still hold their changes.
 */
export const beginListLoad = () => {
  const begunAt = ++moment;
  listLoads.add(begunAt);
  return {
    begunAt,
    redoChanges: (hasCome: (year: number) => boolean) => {
      for (const entry of journal.filter(isOfThisSession)) {
        if (isEdit(entry) && !hasCome(entry.change.appYear)) continue;
        if (entry.savedAt === undefined || entry.savedAt > begunAt) entry.redo();
      }
    },
    end: () => {
      listLoads.delete(begunAt);
      forgetWhatEveryoneKnows();
    },
  };
};
