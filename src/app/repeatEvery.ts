import { AppState } from 'react-native';

/** Like an interval. An iPhone whose clock was put back holds up what was begun before; nobody sets it without leaving the app. */
export function repeatEvery(ms: number, work: () => void): () => void {
  let timer = setInterval(work, ms);
  const waking = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    clearInterval(timer);
    timer = setInterval(work, ms);
  });
  return () => {
    clearInterval(timer);
    waking.remove();
  };
}
