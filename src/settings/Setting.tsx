/*
 * Draws the settings page: the person's card, then the groups for the family, the device and help.
 * What is shown comes from two places: the app's own state, and `OnDevice`, which `look` reads
 * from the device and keeps in the screen's state. `look` runs on mounting, on return to the
 * screen, when the app becomes active again and after space is freed, since those values can
 * change without the screen knowing. The rows themselves only start a change, a dialog or another
 * screen.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { languageName, regionName } from '../app/choosePlace';
import { drawerScreenHeader } from '../app/drawerHeader';
import { displayParentalGate } from '../app/grownUp';
import { nameOfMember } from '../app/members/members';
import { openDialog } from '../app/openDialogs';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { childrenHere, dailyMinutes } from '../grownUps/time/childsDay';
import { askForPlayTime } from '../grownUps/time/playTime';
import { Badge } from '../ui/RoundButton';
import { colors, space } from '../ui/theme';
import { Columns } from './setting/Columns';
import { changeLanguage, changeMessages, changeOwnerCheck, changeRegion, freeSpace } from './setting/changes';
import { lookOnDevice, type OnDevice } from './setting/onDevice';
import { PersonCard } from './setting/PersonCard';
import { Group, Row, SwitchRow } from './setting/rows';
import { type SettingText, settingTexts } from './texts';

/** What a family can change, and where it finds help. */
export class Setting extends Screen<object, OnDevice> {
  static navigationOptions = drawerScreenHeader;
  /**
   * Shown until the first `look` has finished: messages off and nothing stored.
   */
  state: OnDevice = { hearsMessages: false, recordings: 0, downloads: 0 };
  /**
   * The app state as last seen, so that `followSystem` can tell a real change from a call about
   * something else.
   */
  private appState = this.app.state.appState;

  /**
   * The subscription is handed to `atClose`, so it ends with the screen.
   */
  protected onMount() {
    void this.look();
    this.atClose(this.app.subscribe(this.followSystem));
  }
  /**
   * Recordings may have been added or deleted on the screen that was open in between.
   */
  onReturn() {
    void this.look();
  }
  /** Messages are switched on and off outside the app. */
  private followSystem = () => {
    const { appState } = this.app.state;
    // Going from "background" to "active" looks again; "active" to "active" does not, as then
    // something else in the app's state has changed.
    if (appState !== this.appState && appState === 'active') void this.look();
    // Has to come after the comparison, or the two would always be equal.
    this.appState = appState;
  };
  private look = async () => {
    const found = await lookOnDevice(this.app);
    // The screen may have been closed while the device was being read.
    if (!this.isClosed) this.setState(found);
  };

  /**
   * An arrow field, so methods can take `text` out of `this` and call it alone. `names` fills the
   * places in the words, such as `minutes`.
   */
  private text = (key: SettingText, names = {}) => say(this.app, settingTexts, key, names);
  /**
   * The way to support is handed to the parental gate as a callback and not taken here;
   * `setPasscode` below does the same.
   */
  private openSupport = () =>
    displayParentalGate(this.app, 'SUPPORT', () => this.navigation.navigate('Support'));
  private setPasscode = () =>
    displayParentalGate(this.app, 'SETUPPASSCODE', () => openDialog(this.app, 'PasscodeSetup'));
  private openRecordings = () => {
    const { id: userId } = this.app.state.asyncStorage;
    this.navigation.navigate('VoiceRecorder', { courseId: '', resourceId: '', userId });
  };
  /**
   * Looks again only after the space is freed, so the row shows the new size and not the old one.
   */
  private free = () => void freeSpace(this.app).then(this.look);
  /**
   * Not forced, because the family opened this prompt from the settings row.
   */
  private update = () =>
    openDialog(this.app, 'UpdatePrompt', {
      latestVersion: this.app.state.latestVersion,
      isForceUpdate: false,
    });

  /** How long each child may play; by name where that differs. */
  private dailyTime(): string {
    const { app, text } = this;
    const children = childrenHere(app);
    // The set keeps each different time once. Children with 30 and 30 give one value and no
    // `others`, so one line serves for all; 30 and 60 leave 60 in `others`, and each child is
    // named. Without children the set is empty and the general `timeSetting` steps in.
    const [minutes = app.state.timeSetting, ...others] = new Set(
      children.map((child) => dailyMinutes(app, child)),
    );
    // Zero minutes stands for no daily limit, here as in the lines by name below.
    if (!others.length) return minutes ? text('dailyMinutes', { minutes }) : text('noDailyTime');
    // Goes through the family and not `children`, because the name is taken from the member's
    // record; members who are not among the children are left out. The lines keep the family's
    // order.
    return (app.state.asyncStorage.family ?? [])
      .filter(({ permit_user }) => children.includes(permit_user))
      .map((child) => {
        const minutes = dailyMinutes(app, child.permit_user);
        const time = minutes ? text('minutes', { minutes }) : text('noDailyTime');
        return `${nameOfMember(app, child)}: ${time}`;
      })
      .join('\n');
  }
  /**
   * Child mode is offered only where the stored type is "STUDENT"; the other rows are there for
   * everybody.
   */
  private family() {
    const { app, text } = this;
    return (
      <Group title={text('family')}>
        <Row
          icon="language"
          color={colors.blue}
          title={text('language')}
          text={languageName(app)}
          onPress={() => changeLanguage(app)}
        />
        <Row
          icon="region"
          color={colors.red}
          title={text('region')}
          text={regionName(app)}
          onPress={() => changeRegion(app)}
        />
        {app.state.asyncStorage.type === 'STUDENT' && (
          <Row
            icon="child"
            color={colors.green}
            title={text('childMode')}
            text={text('childModeHint')}
            onPress={() => this.navigation.navigate('ChildHome')}
          />
        )}
        <Row
          icon="lock"
          color={colors.plum}
          title={text('passcode')}
          text={text(app.state.parentalPasscode1 ? 'passcodeOn' : 'passcodeOff')}
          onPress={this.setPasscode}
        />
        <Row
          icon="clock"
          color={colors.orange}
          title={text('dailyTime')}
          text={this.dailyTime()}
          onPress={() => askForPlayTime(app)}
        />
      </Group>
    );
  }
  /**
   * The switches do not turn by themselves: the one for messages shows what the last `look` found,
   * and the one for the owner check follows `laEnabled` in the app's state.
   */
  private device() {
    const { app, text } = this;
    const { hearsMessages, recordings, downloads } = this.state;
    return (
      <Group title={text('device')}>
        <SwitchRow
          icon="bell"
          color={colors.orange}
          title={text('messages')}
          isOn={hearsMessages}
          onPress={() => changeMessages(app)}
        />
        <SwitchRow
          icon="fingerprint"
          color={colors.plum}
          title={text('ownerCheck')}
          text={text('ownerCheckHint')}
          isOn={app.state.laEnabled}
          onPress={() => changeOwnerCheck(app)}
        />
        <Row
          icon="microphone"
          color={colors.red}
          title={text('recordings')}
          text={`${recordings}`}
          onPress={this.openRecordings}
        />
        <Row
          icon="broom"
          color={colors.blue}
          title={text('cache')}
          text={text('megabytes', { size: downloads })}
          onPress={this.free}
        />
      </Group>
    );
  }
  /**
   * With a `latestVersion` at hand the row names it, wears a badge and opens the update prompt;
   * without one it shows the installed version and cannot be pressed.
   */
  private help() {
    const { text } = this;
    const { version, latestVersion } = this.app.state;
    return (
      <Group title={text('help')}>
        <Row icon="support" color={colors.green} title={text('support')} onPress={this.openSupport} />
        <Row
          icon="agreement"
          color={colors.orange}
          title={text('agreements')}
          onPress={() => this.navigation.navigate('UserAgreement2')}
        />
        {latestVersion ? (
          <Row
            icon="info"
            color={colors.plum}
            title={text('version')}
            text={text('newerVersion', { version: latestVersion })}
            right={<Badge count={1} />}
            onPress={this.update}
          />
        ) : (
          <Row icon="info" color={colors.plum} title={text('version')} text={version} />
        )}
      </Group>
    );
  }
  /**
   * The groups are built by methods that read the state afresh at each drawing, and `Columns` gets
   * each of them as a child of its own.
   */
  render() {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Columns>
          <PersonCard app={this.app} onPress={() => this.navigation.navigate('AccountList')} />
          {this.family()}
          {this.device()}
          {this.help()}
        </Columns>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  content: { padding: space.l, paddingBottom: space.xxl },
});
