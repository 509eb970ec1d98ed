import { StyleSheet } from 'react-native';
import { restartRouting } from '../app/routing';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { waits } from '../app/waits';
import { enterChildSide, leaveChildSide } from '../grownUps/time/childSide';
import { screen } from '../platform/screen';
import { HeardTitle } from '../ui/HeardTitle';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { TapSound } from '../ui/TapSound';
import { Ground } from '../ui/Wide';
import { type Station, takeMessage } from './hall/actions';
import { EvalSuccess } from './hall/EvalSuccess';
import { ExitQuestion } from './hall/ExitQuestion';
import { FilmLayer } from './hall/FilmLayer';
import { GodotGameView } from './hall/GodotGameView';
import { StationPage } from './hall/StationPage';
import { type StationState, stationState } from './hall/stationState';
import { TaskList } from './hall/TaskList';
import { stationTexts } from './hall/texts';
import { EvalTask } from './task/EvalTask';

/** The challenge station: a playground on the web that opens lessons, games and tasks through the app around it. */
export class GodotWebView extends Screen<object, StationState> implements Station {
  state: StationState = { ...stationState };

  protected onMount() {
    screen.lock('landscape');
    this.atClose(() => screen.unlock());
    this.app.put({ godotInited: true });
    enterChildSide(this.app);
    this.atClose(() => leaveChildSide(this.app));
    this.timers.after(waits.stationOpens, () => this.show({ exiting: false }));
  }
  /** Only the station's own question leads out. */
  protected onBackPress() {
    if (this.state.displayGodotGameView) this.closeGame();
    return true;
  }

  show = (layers: Partial<StationState>): void => {
    if (!this.isClosed) this.setState(layers as StationState);
  };
  private closeGame = () => this.show({ displayGodotGameView: false, gameParams: null });
  private leave = () => {
    this.show({ exiting: true, displayExitOptions: false });
    restartRouting(this.app);
  };

  render() {
    const { app, state } = this;
    return (
      <TapSound.Provider value="tap">
        <Ground style={styles.station}>
          <Picture source={pictures.groveLandscape} style={StyleSheet.absoluteFill} />
          <HeardTitle text={say(app, stationTexts, 'station')} />
          {!state.exiting && (
            <StationPage
              app={app}
              isConnected={state.connected}
              onMessage={(text, answer) => takeMessage(this, text, answer)}
              onLost={() => this.show({ connected: false })}
              onLeave={() => this.show({ displayExitOptions: true })}
            />
          )}
          {state.displayVideo && state.payload && (
            <FilmLayer app={app} navigation={this.navigation} video={state.payload} parent={this} />
          )}
          {state.displayEvalTaskList && (
            <TaskList
              app={app}
              changes={state.handIns}
              onOpen={(evalCourseId, evalResourceId) =>
                this.show({ displayEvalTask: true, evalCourseId, evalResourceId })
              }
              onClose={() => this.show({ displayEvalTaskList: false })}
            />
          )}
          {state.displayEvalTask && state.evalCourseId && state.evalResourceId && (
            <EvalTask
              app={app}
              navigation={this.navigation}
              courseId={state.evalCourseId}
              resourceId={state.evalResourceId}
              onClose={() => this.show({ displayEvalTask: false })}
              onHandedIn={() =>
                this.show({
                  displayEvalTask: false,
                  displayEvalSuccess: true,
                  handIns: state.handIns + 1,
                })
              }
            />
          )}
          {state.displayExitOptions && (
            <ExitQuestion
              app={app}
              onYes={this.leave}
              onNo={() => this.show({ displayExitOptions: false })}
            />
          )}
          {state.displayGodotGameView && state.gameParams && (
            <GodotGameView app={app} game={state.gameParams} close={this.closeGame} />
          )}
          {state.displayEvalSuccess && (
            <EvalSuccess app={app} onReturn={() => this.show({ displayEvalSuccess: false })} />
          )}
        </Ground>
      </TapSound.Provider>
    );
  }
}
const styles = StyleSheet.create({ station: { flex: 1 } });
