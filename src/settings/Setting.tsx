import { ScrollView, StyleSheet } from 'react-native';
import { languageName, regionName } from '../app/choosePlace';
import { drawerScreenHeader } from '../app/drawerHeader';
import type { GateMode } from '../app/gate';
import { leaveToChild, returnToParent } from '../app/home';
import { openDialog } from '../app/openDialogs';
import { isChildAlone } from '../app/push/intake';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { colors, space } from '../ui/theme';
import { Columns } from './setting/Columns';
import { changeLanguage, changeMessages, changeOwnerCheck, changeRegion, freeSpace } from './setting/changes';
import { Group, Line, type LineProps } from './setting/Line';
import { lookOnDevice, type OnDevice } from './setting/onDevice';
import { PersonCard } from './setting/PersonCard';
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
      isChildAlone(this.app) ? this.app._displayParentalGate(mode, undefined, work) : work();

  private openSupport = () =>
    this.app._displayParentalGate('SUPPORT', undefined, () => this.navigation.navigate('Support'));
  private openRecordings = () => {
    const { id: userId } = this.app.state.asyncStorage;
    this.navigation.navigate('VoiceRecorder', { courseId: '', resourceId: '', userId });
  };
  private free = () => void freeSpace(this.app, this.state.downloads).then(this.look);
  private update = () =>
    openDialog(this.app, 'UpdatePrompt', {
      latestVersion: this.app.state.latestVersion,
      isForceUpdate: false,
      onLater: () => undefined,
    });

  private line(title: SettingText, look: Omit<LineProps, 'title'>) {
    return <Line title={this.text(title)} {...look} />;
  }
  private family() {
    const { app } = this;
    const isAlone = isChildAlone(app);
    const changeMode = () => (isAlone ? returnToParent(app) : leaveToChild(app));
    return (
      <Group title={this.text('family')}>
        {this.line('language', {
          icon: 'language',
          color: colors.blue,
          value: languageName(app),
          onPress: this.forParents(() => changeLanguage(app)),
        })}
        {this.line('region', {
          icon: 'region',
          color: colors.red,
          value: regionName(app),
          onPress: this.forParents(() => changeRegion(app)),
        })}
        {app.state.asyncStorage.type === 'STUDENT' &&
          this.line('childMode', {
            icon: 'child',
            color: colors.green,
            value: this.text('childModeHint'),
            isOn: isAlone,
            onPress: this.forParents(changeMode),
          })}
      </Group>
    );
  }
  private device() {
    const { app } = this;
    const { hearsMessages, recordings, downloads } = this.state;
    return (
      <Group title={this.text('device')}>
        {this.line('messages', {
          icon: 'bell',
          color: colors.orange,
          isOn: hearsMessages,
          onPress: this.forParents(() => changeMessages(app)),
        })}
        {this.line('ownerCheck', {
          icon: 'fingerprint',
          color: colors.plum,
          value: this.text('ownerCheckHint'),
          isOn: app.state.laEnabled,
          onPress: this.forParents(() => changeOwnerCheck(app)),
        })}
        {this.line('recordings', {
          icon: 'microphone',
          color: colors.red,
          value: `${recordings}`,
          onPress: this.forParents(this.openRecordings),
        })}
        {this.line('cache', {
          icon: 'broom',
          color: colors.blue,
          value: this.text('megabytes', { size: downloads }),
          onPress: this.forParents(this.free),
        })}
      </Group>
    );
  }
  private help() {
    const { version, latestVersion } = this.app.state;
    return (
      <Group title={this.text('help')}>
        {this.line('support', { icon: 'support', color: colors.green, onPress: this.openSupport })}
        {this.line('agreements', {
          icon: 'agreement',
          color: colors.orange,
          onPress: this.forParents(() => this.navigation.navigate('UserAgreement2')),
        })}
        {this.line('version', {
          icon: 'info',
          color: colors.plum,
          value: latestVersion ? this.text('newerVersion', { version: latestVersion }) : version,
          isNew: Boolean(latestVersion),
          onPress: latestVersion ? this.forParents(this.update) : undefined,
        })}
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
