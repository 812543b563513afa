import { logger } from '@/core/logger';

/** What the bridge asks in this message, if it is the bridge's. */
export function navigationRequestOf(data: string): { url: string; requestId?: string } | undefined {
  // A page may post plain words to its screen, as the donation page does.
  if (/^\w+$/.test(data)) return undefined;
  try {
    const message = JSON.parse(data);
    return message?.type === 'navigation' && typeof message.url === 'string' ? message : undefined;
  } catch (error) {
    logger.error(`handleWebviewMessage: ${error}`);
    return undefined;
  }
}
