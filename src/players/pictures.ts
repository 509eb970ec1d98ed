/** Who leads through the lessons of each player: with a closed mouth, and speaking. */
export const hosts = {
  parrot: {
    listens: require('../../assets/images/host_parrot.png'),
    speaks: require('../../assets/images/host_parrot_speaks.png'),
  },
  owl: {
    listens: require('../../assets/images/host_owl.png'),
    speaks: require('../../assets/images/host_owl_speaks.png'),
  },
  singer: {
    listens: require('../../assets/images/host_singer.png'),
    speaks: require('../../assets/images/host_singer_speaks.png'),
  },
  leaflet: {
    listens: require('../../assets/images/host_leaflet.png'),
    speaks: require('../../assets/images/host_leaflet_speaks.png'),
  },
};

/** The doctor at each part of a lesson. */
export const studies = {
  main: require('../../assets/images/study_main.png'),
  multi: require('../../assets/images/study_multi.png'),
  ktv: require('../../assets/images/study_ktv.png'),
  vocab: require('../../assets/images/study_vocab.png'),
};

/** One for each book of a series, in their order. */
export const hillsides: number[] = [
  require('../../assets/images/hillside_1.png'),
  require('../../assets/images/hillside_2.png'),
  require('../../assets/images/hillside_3.png'),
  require('../../assets/images/hillside_4.png'),
  require('../../assets/images/hillside_5.png'),
  require('../../assets/images/hillside_6.png'),
];
