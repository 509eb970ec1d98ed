/** Within quotes nothing else ends the address. */
const quoted = (text: string): string => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;');

/** Tells what the sound does, and does what the app says: "paused:yes", "progress:12". */
const script = `
  const player = document.querySelector('audio');
  const app = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') };
  const tell = (text) => app.postMessage(text);
  const tellLength = () => tell('oncanplay:' + player.duration);
  player.onplay = () => { tell('onplay'); tellLength(); };
  player.ondurationchange = tellLength;
  player.onpause = () => tell('onpause');
  player.ontimeupdate = () => tell('onprogress:' + player.currentTime);
  player.onended = () => tell('onended');
  addEventListener('message', ({ data }) => {
    const [type, value] = String(data).split(':');
    if (type === 'progress') player.currentTime = parseInt(value, 10);
    else if (type === 'paused' && value === 'yes') player.pause();
    else if (type === 'paused') player.play().catch(() => tell('onpause'));
  });
`;

/** A page that plays one sound and shows nothing. */
export const soundPage = (address: string): string =>
  `<!doctype html><html><head><meta charset="utf-8"><title>WebPlayer</title></head>
<body><audio src="${quoted(address)}" preload="auto"></audio><script>${script}</script></body></html>`;
