import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { ofApp } from '../../app/ofApp';
import { onNewDay } from '../../app/standing';
import { dailyMinutes, refreshLimits } from './childsDay';
import { everySecond } from './everySecond';

/** So many seconds of play lie between two looks. */
const BETWEEN = 300;

const watches = ofApp(() => ({ end: () => {} }));
export const forgetLimits = (app: App): void => watches(app).end();

/**
 * Parents set the limits of an account on a device of their own while a child plays on here. They are asked for at the
 * beginning, on a new day, after a pause, and now and then; `onChange` runs when another one holds.
 */
export function watchLimits(app: App, child: Id, onChange: () => void): void {
  forgetLimits(app);
  // Only there can an account have some.
  if (app.state.region !== 'cn') return;
  let isOver = false;
  const look = async () => {
    const before = dailyMinutes(app, child);
    await refreshLimits(app);
    if (!isOver && dailyMinutes(app, child) !== before) onChange();
  };
  let seconds = 0;
  const endings = [
    everySecond(() => void (++seconds % BETWEEN === 0 && look()), look),
    onNewDay(() => void look()),
  ];
  watches(app).end = () => {
    isOver = true;
    for (const end of endings) end();
  };
  void look();
}
