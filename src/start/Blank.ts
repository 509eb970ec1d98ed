import { openDialog } from '../app/openDialogs';
import { Screen } from '../app/Screen';
import { checkVersion } from './version';

/** The third step: is there a newer version? Nothing waits for the answer; the prompt lies over whatever is there by then. */
export class Blank extends Screen {
  protected onMount() {
    void this._checkUpdate();
  }

  _checkUpdate = async () => {
    const newer = await checkVersion(this.app);
    if (!newer) return;
    this.app.put({ latestVersion: newer.latestVersion });
    openDialog(this.app, 'UpdatePrompt', newer);
  };
  render = () => null;
}
