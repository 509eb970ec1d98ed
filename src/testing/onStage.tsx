import { act, configure, render } from '@testing-library/react-native';
import { type ComponentType, createRef, type Ref } from 'react';
import { type Cloud, createCloud } from '../../cloud';
import { personNamed, tokenFor } from '../../cloud/testClient';
import { App } from '../app/App';
import { onNetworkBack } from '../app/inView';
import type { NavigationHandle } from '../app/navigation';
import { rulesOf } from '../app/routes';
import type { ScreenClass, ScreenProps } from '../app/Screen';
import { storage } from '../platform/storage';
import { OuterScreen } from '../stack/ScreenHost';
import { NetworkBack, type WhenNetworkBack } from '../ui/secondTry';
import type { AlertButton } from '../ui/systemAlert';
import { connect } from './appInCloud';

// A machine that does much else at the same time is no fault.
configure({ asyncUtilTimeout: 15_000 });

type Shown = [title: string, message: string, buttons: AlertButton[]];

interface Behind {
  app: App;
  cloud: Cloud;
  signInAs: (name: string) => void;
}
/** For tests: a screen alone on its stage, with a real app and a cloud of its own behind it. */
export function onStage(
  Screen: ScreenClass,
  params: object = {},
  more: object = {},
  /** What is to be so before it opens. */
  prepare?: (behind: Behind) => void,
) {
  const cloud = createCloud();
  connect(cloud);
  const app = new App();
  const isParent = rulesOf(Screen.name).side !== 'child';
  const company = { isParent, isParentSeen: isParent };
  app.setState({ language: 'english', safeScreenHeight: 800, isLogoUp: false, ...company });
  const alert = jest.fn<void, Shown>();
  app._alert = alert as unknown as App['_alert'];
  const navigation: jest.Mocked<NavigationHandle> = {
    name: Screen.name,
    params,
    navigate: jest.fn(),
    push: jest.fn(),
    goBack: jest.fn(),
    setParams: jest.fn(),
    isOnTop: jest.fn(() => true),
  };
  app.put({ navigator: navigation });
  const signInAs = (name: string) => {
    const { id, type } = personNamed(cloud, name);
    const familyToken = tokenFor(cloud, name, app.state.deviceId);
    app.put({ asyncStorage: { id, type, familyToken, family: [] } });
    // Nobody has had the device before.
    void storage.removeItem('getUser');
  };
  prepare?.({ app, cloud, signInAs });
  const opened = createRef<object>();
  const Stage = Screen as unknown as ComponentType<ScreenProps & { ref: Ref<object> }>;
  const whenBack: WhenNetworkBack = (does) => onNetworkBack({ app, isOnTop: navigation.isOnTop }, does);
  const view = render(
    <NetworkBack.Provider value={whenBack}>
      <OuterScreen.Provider value={navigation}>
        <Stage ref={opened} app={app} navigation={navigation} {...more} />
      </OuterScreen.Provider>
    </NetworkBack.Provider>,
  );

  /** Presses a button of the alert that was shown last. */
  const answer = (text: string) =>
    act(async () => {
      const button = alert.mock.lastCall?.[2].find((one) => one.text === text);
      if (!button) throw new Error(`No alert offers "${text}".`);
      button.onPress?.();
    });
  /** Where the way in has been taken up again, each time. */
  const begun = () =>
    (navigation.navigate.mock.calls as [string, { begin: unknown }][])
      .filter(([route]) => route === 'Router')
      .map(([, { begin }]) => begin);
  return {
    app,
    cloud,
    navigation,
    alert,
    answer,
    personNamed: (name: string) => personNamed(cloud, name),
    signInAs,
    begun,
    opened,
    ...view,
  };
}
