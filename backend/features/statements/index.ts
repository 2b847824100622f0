import type { UploadedStatement } from '../../../src/contract/records/statements';
import { readBody } from '../../contract';
import { awaitStatements } from '../../domain/missingStatements';
import type { Feature } from '../../feature';
import { numbers, text } from '../../http';
import { csvRead, statementRead } from './reading';

const PARSING = 6_000;
const PARSING_NEXT = 1_500;
const CSV_READING = 8_000;

const routes: Feature['routes'] = (router, backend) => {
  const { store, log } = backend;

  router.get('/bank_statements/', (c) => c.json(c.get('user').statements));

  router.post('/bank_statements/gen_upload_link/', async (c) => {
    const filename = text((await readBody(c)).filename);
    if (!filename) return c.json({ detail: 'filename is missing.' }, 400);
    const s3_key = `statements/${c.get('user').record.id}/${store.newId()}`;
    const url = `${new URL(c.req.url).origin}/upload/`;
    return c.json({ url, fields: { key: s3_key }, s3_key });
  });

  router.post('/bank_statements/', async (c) => {
    const body = await readBody(c);
    const name = text(body.filename);
    if (!name || !text(body.s3_key)) {
      return c.json({ detail: 'filename and s3_key are needed.' }, 400);
    }
    const statement: UploadedStatement = {
      id: store.newId(),
      name,
      status: 'UPLOADED',
      is_user_onboarding_complete: false,
    };
    c.get('user').statements.push(statement);
    store.save();
    return c.json(statement, 201);
  });

  router.post('/bank_statements/submit/', async (c) => {
    const ids = numbers((await readBody(c)).stmt_ids);
    const user = c.get('user');
    const submitted = user.statements.filter(
      ({ id, status }) => ids.includes(id) && status === 'UPLOADED',
    );
    for (const [index, statement] of submitted.entries()) {
      statement.status = 'SUBMITTED';
      statementRead.later(backend, user, PARSING + index * PARSING_NEXT, { id: statement.id });
    }
    store.save();
    return c.json({});
  });

  router.post('/bank_statements/mark_stmts_onboarded/', async (c) => {
    const ids = numbers((await readBody(c)).stmt_ids);
    for (const statement of c.get('user').statements) {
      if (ids.includes(statement.id)) statement.is_user_onboarding_complete = true;
    }
    store.save();
    return c.json({});
  });

  router.get('/bank_statements/webapp_upload_link/', (c) => {
    log(`A link for uploading from a computer was sent to ${c.get('user').record.email}`);
    return c.json({});
  });

  router.delete('/bank_statements/:id{[0-9]+}/', (c) => {
    const user = c.get('user');
    const id = Number(c.req.param('id'));
    if (!user.statements.some((statement) => statement.id === id)) {
      return c.json({ detail: 'No such statement.' }, 404);
    }
    user.statements = user.statements.filter((statement) => statement.id !== id);
    store.save();
    return c.body(null, 204);
  });

  router.post('/transaction/send_email_request_csv/', async (c) => {
    const user = c.get('user');
    if ((await readBody(c)).missing_expenses) awaitStatements(backend, user, CSV_READING);
    else csvRead.later(backend, user, CSV_READING, null);
    log(`${user.record.email} was asked for statements; they arrive in a few seconds`);
    store.save();
    return c.json({});
  });
};

export const statements: Feature = { routes };
