import { useEffect } from 'react';

import { exchange } from './chats';

const PAUSE = 2000;

/** Fetches new messages for as long as the app runs. */
export function ChatLine() {
  useEffect(() => {
    const timer = setInterval(() => void exchange(), PAUSE);
    return () => clearInterval(timer);
  }, []);
  return null;
}
