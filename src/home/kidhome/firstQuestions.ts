import type { App } from '../../app/App';
import { readText } from '../../app/settingKeys';
import type { Timers } from '../../app/timers';
import { waits } from '../../app/waits';

/** Once after a sign-in a child with the challenge station chooses where to learn; else a parent shows to be one. */
export async function askFirstQuestions(app: App, timers: Timers): Promise<void> {
  const { displayInitOption, optionInited } = app.state;
  if (displayInitOption) return;
  if (app._checkUseGodot() && !optionInited) {
    const offer = () => app.setState({ optionInited: true, displayInitOption: true });
    timers.after(waits.learningAreas, offer);
  } else if (await readText('ZOAZariParentAge')) {
    app.setState({ isParent: true, displayParentUnlocker: true, blockReturn: true });
  } else app.setState({ isParent: true, displayParentAge: true });
}
