/*
 * Installs missing packages, then builds the app and serves the build.
 */
import { installPackages } from "./install.js";

installPackages();
/**
 * A static import of Vite would be resolved before the install above could run.
 */
const { build, preview } = await import("vite");
await build();
const server = await preview();
server.printUrls();
