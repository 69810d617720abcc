/** A part of the app that is loaded when it is first needed may need several tries on a bad network. */
export async function retry<Module>(load: () => Promise<Module>, delay = 1000): Promise<Module> {
  try {
    return await load();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, delay));
    return retry(load, delay * 2);
  }
}
