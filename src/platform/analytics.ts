import { settings } from "../settings";

/** A service that counts what pupils tap. The app brings none: whoever runs it may hand one in. */
export interface AnalyticsService {
  start(accountId: string): Promise<void>;
  sendEvent(category: string, action: string, label: string, value: number): void;
}

let running: AnalyticsService | undefined;

/** Events are sent once the service has started; with no account set it never does. */
export async function startAnalytics(service: AnalyticsService): Promise<void> {
  if (!settings.analyticsId) return;
  await service.start(settings.analyticsId);
  running = service;
}

export function sendEvent(category: string, action: string, label: string, value: number): void {
  running?.sendEvent(category, action, label, value);
}
