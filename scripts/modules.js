import { build } from "vite";

/** Bundles modules of the app into a folder of their own, and gives all that they export. */
export async function loadModules(folder, files) {
  const outDir = `dist/modules/${folder}`;
  const names = files.map((file) => file.replace(/^.*\/|\.ts$/g, ""));
  await build({
    configFile: false,
    logLevel: "error",
    build: {
      ssr: true,
      outDir,
      copyPublicDir: false,
      rolldownOptions: { input: Object.fromEntries(names.map((name, i) => [name, files[i]])) },
    },
  });
  const modules = await Promise.all(names.map((name) => import(`../${outDir}/${name}.js`)));
  return Object.assign({}, ...modules);
}
