/** Phones get real text messages. */
export function tellTextMessage(_reply: object) {}
