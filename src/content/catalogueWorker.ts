import { catalogue } from "./catalogue";

// Hands the texts to the page that has started this worker.
postMessage(catalogue);
close();
