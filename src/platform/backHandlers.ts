/** True: the press is used up. */
export type BackHandler = () => boolean;

const handlers: BackHandler[] = [];

export const hasBackHandlers = (): boolean => handlers.length > 0;
/** The one added last is asked first; the returned function takes it away. */
export function addBackHandler(handler: BackHandler): () => void {
  handlers.push(handler);
  return () => {
    const place = handlers.indexOf(handler);
    if (place >= 0) handlers.splice(place, 1);
  };
}
/** Says whether anybody had a use for the press. */
export const handleBack = (): boolean => [...handlers].reverse().some((handler) => handler());
