import type { ApiError } from './http';

/** A text that the backend sent along with its refusal. */
export const textOfRefusal = (error: unknown, field: 'detail' | 'email'): string | undefined => {
  const data = (error as ApiError).response?.data;
  const text = (data as Partial<Record<typeof field, unknown>> | null | undefined)?.[field];
  return typeof text === 'string' ? text : undefined;
};
