import { AppState } from 'react-native';

/** Resolves as soon as somebody has the app before them: the system may start it unseen, on a locked phone. */
export const inFront = (): Promise<void> =>
  new Promise((done) => {
    if (AppState.currentState !== 'background') return done();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      done();
    });
  });
