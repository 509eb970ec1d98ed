const trial = Object.assign(document.createElement('video'), { volume: 0.5 });
/** On iPhones and iPads a page can only silence its films: any other volume is put back a moment later. */
export const canSetLoudness = (): boolean => trial.volume === 0.5;
