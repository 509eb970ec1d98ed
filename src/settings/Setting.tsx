import { ScrollView, StyleSheet } from 'react-native';
import { languageName, regionName } from '../app/choosePlace';
import { drawerScreenHeader } from '../app/drawerHeader';
import { openDialog } from '../app/openDialogs';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { displayParentalGate, type GateMode, withGrownUp } from '../grownUps/gate';
import { returnToParent } from '../grownUps/returnToParent';
import { isChildAlone, leaveToChild } from '../grownUps/sides';
import { askForPlayTime } from '../grownUps/time/playTime';
import { Badge } from '../ui/RoundButton';
import { colors, space } from '../ui/theme';
import { Columns } from './setting/Columns';
import { changeLanguage, changeMessages, changeOwnerCheck, changeRegion, freeSpace } from './setting/changes';
import { lookOnDevice, type OnDevice } from './setting/onDevice';
import { PersonCard } from './setting/PersonCard';
import { Group, Row, SwitchRow } from './setting/rows';
import { type SettingText, settingTexts } from './texts';

/** What a family can change, and where it finds help. A child alone gets no further than the parental gate. */
export class Setting extends Screen<object, OnDevice> {
  static navigationOptions = drawerScreenHeader;
  state: OnDevice = { hearsMessages: false, recordings: 0, downloads: 0 };
  private appState = this.app.state.appState;

  protected onMount() {
    void this.look();
    this.atClose(this.app.subscribe(this.followSystem));
  }
  onReturn() {
    void this.look();
  }
  /** Messages are switched on and off outside the app. */
  private followSystem = () => {
    const { appState } = this.app.state;
    if (appState !== this.appState && appState === 'active') void this.look();
    this.appState = appState;
  };
  private look = async () => {
    const found = await lookOnDevice();
    if (!this.isClosed) this.setState(found);
  };

  private text = (key: SettingText, names = {}) => say(this.app, settingTexts, key, names);
  /** What a child alone may not do. */
  private forParents =
    (work: () => void, mode: GateMode = 'PARENTMODE') =>
    () =>
      withGrownUp(this.app, mode, work);

  private openSupport = () =>
    displayParentalGate(this.app, 'SUPPORT', () => this.navigation.navigate('Support'));
  private setPasscode = () =>
    displayParentalGate(this.app, 'SETUPPASSCODE', () => openDialog(this.app, 'PasscodeSetup'));
  private openRecordings = () => {
    const { id: userId } = this.app.state.asyncStorage;
    this.navigation.navigate('VoiceRecorder', { courseId: '', resourceId: '', userId });
  };
  private free = () => void freeSpace(this.app).then(this.look);
  private update = () =>
    openDialog(this.app, 'UpdatePrompt', {
      latestVersion: this.app.state.latestVersion,
      isForceUpdate: false,
    });

  private family() {
    const { app, text, forParents } = this;
    const isAlone = isChildAlone(app);
    const minutes = app.state.timeSetting;
    return (
      <Group title={text('family')}>
        <Row
          icon="language"
          color={colors.blue}
          title={text('language')}
          text={languageName(app)}
          onPress={forParents(() => changeLanguage(app))}
        />
        <Row
          icon="region"
          color={colors.red}
          title={text('region')}
          text={regionName(app)}
          onPress={forParents(() => changeRegion(app))}
        />
        {app.state.asyncStorage.type === 'STUDENT' && (
          <SwitchRow
            icon="child"
            color={colors.green}
            title={text('childMode')}
            text={text('childModeHint')}
            isOn={isAlone}
            onPress={forParents(() => (isAlone ? returnToParent : leaveToChild)(app))}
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
          text={minutes ? text('dailyMinutes', { minutes }) : text('noDailyTime')}
          onPress={() => askForPlayTime(app)}
        />
      </Group>
    );
  }
  private device() {
    const { app, text, forParents } = this;
    const { hearsMessages, recordings, downloads } = this.state;
    return (
      <Group title={text('device')}>
        <SwitchRow
          icon="bell"
          color={colors.orange}
          title={text('messages')}
          isOn={hearsMessages}
          onPress={forParents(() => changeMessages(app))}
        />
        <SwitchRow
          icon="fingerprint"
          color={colors.plum}
          title={text('ownerCheck')}
          text={text('ownerCheckHint')}
          isOn={app.state.laEnabled}
          onPress={forParents(() => changeOwnerCheck(app))}
        />
        <Row
          icon="microphone"
          color={colors.red}
          title={text('recordings')}
          text={`${recordings}`}
          onPress={forParents(this.openRecordings)}
        />
        <Row
          icon="broom"
          color={colors.blue}
          title={text('cache')}
          text={text('megabytes', { size: downloads })}
          onPress={forParents(this.free)}
        />
      </Group>
    );
  }
  private help() {
    const { text, forParents } = this;
    const { version, latestVersion } = this.app.state;
    return (
      <Group title={text('help')}>
        <Row icon="support" color={colors.green} title={text('support')} onPress={this.openSupport} />
        <Row
          icon="agreement"
          color={colors.orange}
          title={text('agreements')}
          onPress={forParents(() => this.navigation.navigate('UserAgreement2'))}
        />
        {latestVersion ? (
          <Row
            icon="info"
            color={colors.plum}
            title={text('version')}
            text={text('newerVersion', { version: latestVersion })}
            right={<Badge count={1} />}
            onPress={forParents(this.update)}
          />
        ) : (
          <Row icon="info" color={colors.plum} title={text('version')} text={version} />
        )}
      </Group>
    );
  }
  render() {
    const openAccounts = this.forParents(() => this.navigation.navigate('AccountList'), 'ACCOUNT');
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Columns>
          <PersonCard app={this.app} onPress={openAccounts} />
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
