import { editors } from '@/screens/taxes/TaxProfileEditors/editors';

type EditorName = keyof typeof editors;

/** The editors under the route names that they have in one flow. */
export const editorRoutes = <Prefix extends string>(prefix: Prefix) =>
  (Object.keys(editors) as EditorName[]).map((name) => ({
    name: `${prefix}${name}` as const,
    editor: editors[name],
  }));
