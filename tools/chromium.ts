/*
 * Finds a browser for the tools to drive, and installs one only when the search comes up empty.
 */
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const macApp = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/**
 * For an unknown name the trimmed output is empty, so find passes on to the next one.
 */
const onPath = () =>
  names.map(name => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()).find(path => path);

/** The browser of the walks: the one named in CHROMIUM, one of this machine, or one installed now. */
export function findChromium(): string {
  // CHROMIUM is taken as given; only the last two candidates are tested for existence.
  const found = process.env.CHROMIUM ?? onPath() ?? [macApp, chromium.executablePath()].find(existsSync);
  if (found) return found;
  console.log('No Chromium here: installing it');
  // Installing with apt-get needs root, and getuid doesn't exist on Windows.
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], { stdio: ['ignore', 'ignore', 'inherit'] });
    return onPath()!;
  }
  execFileSync('npx', ['playwright', 'install', 'chromium'], { stdio: 'inherit' });
  return chromium.executablePath();
}
