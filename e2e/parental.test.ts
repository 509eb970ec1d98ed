/*
 * Checks that a grown-up's question stands between a child and the parents' side, at the app's
 * home as well as at the station, a page shown in an iframe. The helpers reach into that iframe
 * and work out the sum on the screen, while the tests go around the question by going back,
 * loading anew, closing it or answering wrongly. Time limits are tested by letting the app's clock
 * pass, often with a reload in between to see that the limit outlives the page.
 */
import type { AppPage } from './AppPage';
import { openApp } from './browser';
import { codeOf, photoOf } from './codes';

const button = ({ page }: AppPage, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Touches something on the station's own page. */
async function wish(app: AppPage, place: string): Promise<void> {
  const found = app.page.frameLocator('iframe').first().locator(place);
  await app.see(found);
  // The event goes straight to the element, so it needn't be in view or free of other things lying
  // over it.
  await found.dispatchEvent('click');
}
async function answerSum(app: AppPage): Promise<void> {
  const text = await (await app.see(app.page.getByText(/\d x \d/))).innerText();
  // Takes the first two digits of the text as the factors: "7 x 8" gives 56, which is then tapped
  // as 5 and 6.
  const [one, other] = text.match(/\d/g) ?? [];
  for (const digit of `${Number(one) * Number(other)}`) await app.tap(button(app, digit));
  // Some questions take an answer as soon as it is whole.
  if (await button(app, 'Submit').isVisible()) await app.tap(button(app, 'Submit'));
}

test('nobody sees the parents’ side who isn’t one: not by going back, trying or starting anew, and notices wait for them', async () => {
  const app = await openApp({ as: 'lok', language: 'english', clock: true, asksFirst: true });
  const { page } = app;
  const together = page.getByRole('button', { name: /Parent-Child Mode/ });
  await app.tap(together);
  await app.see('Your birth year, please');
  for (const key of [...'1990', 'Submit']) await app.tap(button(app, key));
  await app.see(page.getByText(/\d x \d/));
  // Going back, loading anew and closing each leave the question unanswered, and the next tap on
  // the mode must meet it again.
  await page.evaluate(() => history.back());
  await page.reload();
  await app.tap(together);
  await app.tap(button(app, 'Close'));
  await app.tap(together);
  for (let tries = 0; tries < 3; tries++) {
    await app.see(page.getByText(/\d x \d/));
    // 99 is wrong for every sum, as two factors of one digit make 81 at most.
    for (const key of ['9', '9', 'Submit']) await app.tap(button(app, key));
    await app.pass(1000);
  }
  await page.reload();
  await app.tap(together);
  // The wait after three wrong answers must have survived the reload. The pattern allows 00:00 to
  // 00:29, so the 31 seconds that follow outlast whatever is left.
  await app.see(page.getByText(/^00:[012]\d$/));
  await app.pass(31_000);
  await app.see(page.getByText(/\d x \d/));
  // Both notices come in while the sum is still open, and they are looked for only after it has
  // been answered.
  await page.evaluate(() => {
    for (const id of ['1', '2'])
      globalThis.plumgrove.receive({ id, title: 'School', body: `Notice ${id}`, data: { message_id: id } });
  });
  await answerSum(app);
  for (const notice of ['Notice 1', 'Notice 2']) {
    await app.see(notice);
    await app.tap(button(app, 'I Got It'));
  }
  await app.tap('More');
  // HIDE stands for the parents' side here: seeing it shows that the right answer has led there.
  await app.see('HIDE');
});

test('a child plays at the station until the recess, which only a parent ends', async () => {
  const app = await openApp({
    as: 'mei',
    language: 'english',
    clock: true,
    asksFirst: true,
    device: 'phoneAcross',
  });
  const { page } = app;
  await app.tap(page.getByRole('button', { name: /Child-Only Mode/ }));
  await app.tap(button(app, 'Parent Menu'));
  await app.tap(button(app, 'Timer Setup'));
  await answerSum(app);
  await app.tap(page.getByRole('switch'));
  await app.tap(button(app, 'Play: 30 min'));
  await app.tap(button(app, '1 min'));
  await app.tap(button(app, 'Confirm'));
  await app.tap(button(app, 'Close'));
  // Between 50 and 59 seconds left means that the new minute is running and not the 30 from
  // before.
  await app.see(page.getByText(/^00:5\d$/));
  await app.tap(button(app, 'Parent Menu'));
  await app.tap(button(app, 'Challenge Spot'));
  await app.arriveAt('GodotWebView');

  const station = page.frameLocator('iframe');
  await station.locator('#askAuthenToken').dispatchEvent('click');
  await app.see(station.getByText(/^Mei · HK · english/));
  // A message that somebody else has made up.
  await page.evaluate(() => window.postMessage('{"action":"openPlumGrove"}', '*'));
  // The message came from the page's own window and not from the station's frame, so it must not
  // open the question about leaving. An absence can't be waited for, hence the fixed half second
  // before counting.
  await app.pass(500);
  expect(await page.getByText('Do you want to exit Challenge Spot?').count()).toBe(0);

  // When something inside the iframe fills the screen, the outer document names the iframe as its
  // full-screen element, so asking the outer page is enough.
  const isFilled = () => page.evaluate(() => document.fullscreenElement !== null);
  await station.locator('html').evaluate((all) => all.requestFullscreen());
  expect(await isFilled()).toBe(true);
  await app.pass(60_000);
  await app.see(button(app, 'Parent Unlock'));
  // A station that still filled the screen would hide the recess, which belongs to the page around
  // it.
  await app.until(async () => !(await isFilled()), 'the recess to be seen');
  // Loading anew must not end the recess: the unlock button has to be there again and still ask
  // for the sum.
  await page.reload();
  await app.tap(button(app, 'Challenge Spot & Learning Corner'));
  await app.tap(button(app, 'Parent Unlock'));
  await answerSum(app);
  await app.tap(page.getByRole('switch'));
  await app.tap(button(app, 'Close'));
  await app.pass(2000);
  // The switch is off by now, so even after two more seconds no recess may come back.
  expect(await button(app, 'Parent Unlock').count()).toBe(0);
});

test('one answer is enough for a change of member, and for nothing after it', async () => {
  const app = await openApp({ as: 'mei', language: 'english', clock: true, asksFirst: true });
  const { page } = app;
  // Each change runs through the sum, and answerSum fails if none appears. So the second call also
  // proves that the answer given for the first change wasn't kept for later.
  const changeTo = async (name: string) => {
    await app.tap(page.getByRole('button', { name: /Child-Only Mode/ }));
    await app.arriveAt('ChildHome');
    await app.tap(button(app, 'Parent Menu'));
    await app.tap(button(app, 'Switch Account'));
    await answerSum(app);
    await app.tap(page.getByRole('button', { name }));
  };
  // The device may be meant for the child: its home asks who is there.
  await changeTo('Lok');
  await changeTo('Wing');
  await app.arriveAt('KidHome');
  // No sum is answered between the change to Wing and this tap, so the one answer has to carry as
  // far as the parents' side.
  await app.tap('More');
  await app.see('HIDE');
});

test('a child at the station meets a grown-up’s question at every way out, and the end of the day’s time', async () => {
  const app = await openApp({
    as: 'mei',
    language: 'english',
    clock: true,
    asksFirst: true,
    device: 'tabletAcross',
  });
  const { page } = app;
  const enter = async () => {
    await app.tap(button(app, 'Challenge Spot & Learning Corner'));
    await app.arriveAt('GodotWebView');
  };
  // Closes the question instead of answering it, so the child stays where it was and the next way
  // out can be tried. Several Close buttons may be on the page at once; the last one in the
  // document is taken.
  const turnedAway = async () => {
    await app.see(app.page.getByText(/Parental .?(Identification|Verification)/));
    await app.tap(button(app, 'Close').last());
  };
  await enter();
  for (const place of ['#switchUser', '#openNews', '#openTimerSetting']) {
    await wish(app, place);
    await turnedAway();
  }
  await wish(app, '#openFile');
  await app.tap(button(app, 'Share'));
  await turnedAway();
  await app.tap(button(app, 'Back'));
  await wish(app, '#openQRCodeCamera');
  const choosing = page.waitForEvent('filechooser');
  await app.tap(button(app, 'Read from a photo'));
  // The code leads to a foreign address, so it must be refused as invalid and leave the child at
  // the station.
  await (await choosing).setFiles(photoOf(await codeOf(app, 'https://somewhere.test/')));
  await app.see('The QRCode is invalid.');
  await app.tap(button(app, 'I Got It'));
  await app.tap(button(app, 'Close'));
  await app.arriveAt('GodotWebView');
  await page.evaluate(() => globalThis.plumgrove.takeLink('https://plumgrove.test/course/301'));
  await app.tap(button(app, 'Yes'));
  await turnedAway();
  // Several steps back in a row must not lead out either, whatever the pages opened before have
  // left in the history.
  for (let times = 0; times < 3; times++) await page.evaluate(() => history.back());
  await app.settle();
  expect(await app.route()).toBe('GodotWebView');

  await wish(app, '#openPlumGrove');
  await app.tap(button(app, 'Yes'));
  await app.tap(button(app, /Parent-Child Mode/));
  await turnedAway();
  // A parent has set the time of the day before.
  await page.evaluate(() => localStorage.setItem('zoaZariTimeSetting', '1'));
  // The first round lets the time run out in 62 seconds. The second waits only 2 after a reload,
  // so it passes only if the used time wasn't given back.
  for (const seconds of [62, 2]) {
    await page.reload();
    await enter();
    await app.pass(seconds * 1000);
    await app.see(page.getByText(/play again tomorrow/));
  }
});

test('a child draws on a picture of a family task and hands it in, although the network fails at first', async () => {
  const app = await openApp({ as: 'mei', language: 'english', clock: true, device: 'tabletAcross' });
  const { page, cloud } = app;
  await app.tap('Challenge Spot');
  await app.tap(button(app, 'Close'));
  await wish(app, '#openEvalTask');
  await app.tap(button(app, 'Sketchboard'));
  await app.tap(button(app, '1/2'));
  await app.arriveAt('DragAndDrop');
  const noDrawing = button(app, 'I Got It');
  const isBack = async () => (await app.route()) === 'GodotWebView';
  // The board takes a line only once it has unpacked its picture.
  do {
    // A stroke made too early leaves the board empty, and Done then brings up a message. It has to
    // be tapped away before the next try.
    if (await noDrawing.isVisible()) await app.tap(noDrawing);
    await app.pass(1000);
    await page.mouse.move(500, 400);
    await page.mouse.down();
    // The steps send moves in between, so the board gets a line of several points and not a single
    // jump.
    await page.mouse.move(650, 480, { steps: 5 });
    await page.mouse.up();
    await app.tap(button(app, 'Done'));
    // Either outcome ends the waiting: the route is back at the station, or the message calls for
    // another round.
    await app.until(async () => (await isBack()) || noDrawing.isVisible(), 'the drawing');
  } while (!(await isBack()));

  // Only one request fails, so the first Submit shows the error and Retry gets through with the
  // same drawing.
  cloud.fail({ path: '/user_record/add', how: 'minus', times: 1 });
  await app.tap(button(app, 'Submit'));
  await app.see('Data loading timed out');
  await app.tap(button(app, 'Retry'));
  await app.see('Submission Completed!');
  expect(cloud.world.submissions[0]).toMatchObject({ course: '503', file: expect.stringMatching(/\.png$/) });
  await app.tap(button(app, 'Return'));

  await wish(app, '#openPlumGrove');
  await app.tap(button(app, 'Yes'));
  // Whoever comes back from the station says first whether a parent is there.
  await app.see(page.getByLabel(/Parent-Child Mode/));
});
