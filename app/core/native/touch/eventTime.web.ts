/** On a slow computer events wait to be handled. The clock has gone on meanwhile. */
export const eventTime = () => window.event?.timeStamp ?? performance.now();
