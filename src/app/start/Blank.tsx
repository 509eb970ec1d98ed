/*
 * Shows the logo while it looks for a newer version, but no longer than a time limit allows. With
 * nothing newer it moves on to `Router`; otherwise the update prompt is handed `goOn` as its
 * `onLater`.
 */
import { openDialog } from '../openDialogs';
import { Screen } from '../Screen';
import { checkVersion } from '../version';
import { waits } from '../waits';
import { Logo } from './Logo';
import { startupStep } from './step';

/** Is there a newer version? Then the prompt decides when it goes on. */
export class Blank extends Screen {
  protected onMount() {
    void this._checkUpdate();
  }
  protected onBackPress = () => true;

  _checkUpdate = async () => {
    await startupStep(this.app, 'checkUpdate');
    const tooLate = new Promise<undefined>((goOn) =>
      this.timers.after(waits.versionGivesUp, () => goOn(undefined)),
    );
    // Losing the race doesn't stop `checkVersion`; a version found too late is ignored.
    const newer = await Promise.race([checkVersion(this.app.state), tooLate]);
    if (!newer) return this.goOn();
    this.app.put({ latestVersion: newer.latestVersion });
    openDialog(this.app, 'UpdatePrompt', { ...newer, onLater: this.goOn });
  };
  private goOn = () => this.navigation.navigate('Router', { fullscreen: false });

  render() {
    return <Logo />;
  }
}
