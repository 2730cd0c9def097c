/** Whether the server has the answer and keeps it from this broker. Trying again would not help him. */
export const isForbidden = (error: (Error & { status?: string; http?: number }) | null) =>
  error?.status === 'E0007' || error?.http === 403;
