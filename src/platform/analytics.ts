import { settings } from "../settings";

/** A service that counts what pupils tap. The app brings none of its own. */
export interface AnalyticsService {
  start(accountId: string): Promise<void>;
  sendEvent(category: string, action: string, label: string, value: number): void;
}

let running: AnalyticsService | undefined;

/** Starts the service that the host lends, if the settings name an account for it. */
export async function startAnalytics(): Promise<void> {
  const service = globalThis.quilloHost?.analytics;
  if (!service || !settings.analyticsId) return;
  await service.start(settings.analyticsId);
  running = service;
}

/** Does nothing unless a service has started. One that fails is no concern of the pupil's. */
export function sendEvent(category: string, action: string, label: string, value: number): void {
  try {
    running?.sendEvent(category, action, label, value);
  } catch (failure) {
    console.error(failure);
  }
}
