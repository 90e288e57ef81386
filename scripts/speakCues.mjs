// Makes the cues that tell a rider whether the microphone is on. Needs espeak-ng and ffmpeg; the files are committed.
import { execFileSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';

const voices = { en: 'en-gb+f3', sv: 'sv+f3' };

// Two tones go before the words, falling or rising: they carry through wind and hoofbeats.
const cues = {
  muted: { hertz: [784, 523], en: 'Microphone off', sv: 'Mikrofonen är av' },
  unmuted: { hertz: [523, 784], en: 'Microphone on', sv: 'Mikrofonen är på' },
};

const tone = (hertz) => ['-f', 'lavfi', '-i', `aevalsrc=0.4*sin(2*PI*${hertz}*t)*sin(PI*t/0.14):d=0.14:s=22050`];

for (const [name, cue] of Object.entries(cues)) {
  for (const [language, voice] of Object.entries(voices)) {
    const words = execFileSync('espeak-ng', ['-v', voice, '-s', '145', '--stdout', cue[language]]);
    const file = fileURLToPath(new URL(`../src/live-lesson/cues/${language}_${name}.m4a`, import.meta.url));
    const inputs = [...cue.hertz.flatMap(tone), '-i', '-'];
    const output = ['-filter_complex', 'concat=n=3:v=0:a=1', '-b:a', '48k', '-movflags', '+faststart', file];
    execFileSync('ffmpeg', ['-loglevel', 'error', '-y', ...inputs, ...output], { input: words });
  }
}
