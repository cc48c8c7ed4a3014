import { MessageToUserManager } from "../services/MessageToUserManager";
import { StorageManager } from "../services/StorageManager";
import { UsageCounters } from "../services/UsageCounters";

const storage = new StorageManager();
// This start is written down first: the very first one is the date of first use.
storage.addEntry("STORAGE_SPACE_NAME__CONNECTION_TIME", String(Date.now()));

export const usageCounters = new UsageCounters(storage);
export const messageToUserManager = new MessageToUserManager(storage, usageCounters);
