import type { AnalyticsService } from "./analytics";

/** What a phone app may tell and lend to this page when it shows it in a web view of its own. */
interface Host {
  /** The device's model, such as "iPhone3,1". */
  deviceModel?: string;
  analytics?: AnalyticsService;
}

declare global {
  /** A plain browser has none. */
  var quilloHost: Host | undefined;
}
