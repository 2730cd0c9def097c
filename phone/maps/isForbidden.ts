/** Whether the broker lacks the right to see this. Trying again wouldn't help. */
export const isForbidden = (error: (Error & { status?: string; http?: number }) | null) =>
  error?.status === 'E0007' || error?.http === 403;
