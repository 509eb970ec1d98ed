/** The magazine's own colour: white words can be read on it, and it on white and on its pale sister. */
export const tint = '#c2264a';
export const paleTint = '#fdeaef';
