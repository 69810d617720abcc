// Exports the drawings in pictures/ to the same places in assets/, in the sizes that phones ask for.
import { mkdirSync, readdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const from = fileURLToPath(new URL('pictures/', import.meta.url));
const to = fileURLToPath(new URL('../../assets/', import.meta.url));

/** Drawings that become one file instead of three, and how much larger than drawn. */
const single = {
  icon: 1,
  'adaptive-icon': 1,
  'push-icon': 4,
  splash: 1,
  favicon: 1,
  shade: 1,
  trbg: 1,
  apply: 3,
  'home/bg_version_update_note': 3,
  'home/home_bg': 2,
  'login/welcomeBackground': 2,
  'oms/guide/background': 3,
  'oms/home-ad': 3,
  'oms/home-header-bg': 3,
};

async function write(name, scale, suffix = '') {
  // 256 colours are plenty for a small picture; a wide gradient would show stripes.
  const format = single[name]
    ? { compressionLevel: 9 }
    : { palette: true, quality: 95, effort: 10 };
  await sharp(`${from}${name}.svg`, { density: 72 * scale })
    .png(format)
    .toFile(`${to}${name}${suffix}.png`);
}

for (const file of readdirSync(from, { recursive: true })) {
  if (!file.endsWith('.svg')) continue;
  const name = file.slice(0, -'.svg'.length);
  mkdirSync(dirname(to + name), { recursive: true });
  if (single[name]) await write(name, single[name]);
  else await Promise.all([write(name, 1), write(name, 2, '@2x'), write(name, 3, '@3x')]);
}
