export type Region = 'hk' | 'mo' | 'cn' | 'my' | 'tw';
export type Language = 'zh' | 'cn' | 'english';
export type Service = 'user' | 'resource' | 'article';
type ByRegion<T> = Record<Region, T>;
type ByLanguage<T> = Record<Language, T>;

/** "api.example.org" or "example.org/api": without "https://" before it and "/" behind it. */
type Host = string;
/** A whole address: "https://example.org/help". */
type Address = string;

/** All that differs between one installation of the cloud and another. */
export interface Deployment {
  /** Where the app lies on its host, unless that has nothing else: "/kids" for https://example.org/kids/. */
  basePath?: string;
  /** By what name phones and their stores know the app. */
  appId: string;
  /** The file for Android from Google's Firebase console, beside this one. Without it no push messages come there. */
  googleServicesFile?: string;
  /** Written before every host. Only a cloud on this machine may do without encryption. */
  http: 'https://' | 'http://';
  baseUrl: ByRegion<Record<Service, Host>>;
  /** The older web platform, which still signs users in to its own pages. */
  oldBaseUrl: ByRegion<Host>;
  /** Each region's own host of the weekday mini-games. */
  weekdayHosts: ByRegion<Host>;
  appKey: ByRegion<string>;
  appSecret: ByRegion<string>;
  tokenLogin: { action: string; offset: number; constant: string };
  logHost: Host;
  /** Hosts whose links open courses and resources inside the app. */
  webHosts: { live: Host; preproduction: Host; taiwan: Host; mainland: Host };
  /** Where families read about the product. */
  productSites: ByRegion<Address>;
  /** How addresses of resources begin on the product's sites, so that lessons open them inside the app. */
  resourceLinkPrefixes: Address[];
  legacyWebHosts: { preproduction: Host; hk: Host; mo: Host; companionTaiwan: Host };
  /** Further hosts that stand in printed codes, and open nothing elsewhere: of today's sites, and of older ones. */
  printedHosts: { mainland: Host[]; legacy: Host[] };
  /** Agreements and other pages for families. */
  informationHost: Host;
  awardHost: Host;
  /** The challenge station: for families, and for whoever tries what is to come. */
  stationHosts: { live: Host; staging: Host };
  /** Store under which this app and the companion parents' app find each other's sign-in. */
  companionGroup: string;
  stores: {
    ios: ByRegion<Address>;
    android: Address;
    iosTaiwan: Address;
    androidTaiwan: Address;
    companionIos: ByRegion<Address>;
    companionAndroid: Address;
  };
  /** Where Android phones get the app without Google's store. That forbids to offer it: leave it out of what goes there. */
  androidDownload?: ByLanguage<Address>;
  /** Where a family removes its account by itself, as stores want it; without it the app leads to those who help. */
  accountRemoval?: ByLanguage<Address>;
  /** The app in which live lessons meet, and where those get it who don't have it yet. */
  meetingHost: Host;
  meetingStores: { ios: Address; android: Address };
  healthAdvice: ByLanguage<Address>;
  hotline: ByRegion<string>;
  /** When the hotline is answered. */
  serviceHours: ByLanguage<string>;
  supportEmail: ByRegion<string>;
  /** What the user service wants to hear with the daily time of a child. */
  dailyTimePassword: string;
  /** Marks the placeholder addresses of teacher accounts. */
  staffEmailMarker: string;
}
