/** The film's music: a thumb piano that plays four chords round and round. */
const rate = 22050;
const beat = 0.3;

/** Half tones above middle C: C, A minor, F, G. */
const chords = [
  [0, 7, 12, 16],
  [-3, 4, 12, 16],
  [-7, 5, 9, 12],
  [-5, 2, 11, 14],
];
const pattern = [0, 2, 3, 1, 2, 3, 2, 1];

/** A WAV file, `seconds` long. */
export function tune(seconds: number): Buffer {
  const sound = new Float32Array(seconds * rate);
  for (let step = 0; (step + 8) * beat < seconds; step++) {
    const chord = chords[Math.floor(step / 8) % 4] ?? [];
    const pitch = 261.63 * 2 ** ((chord[pattern[step % 8] ?? 0] ?? 0) / 12);
    const from = Math.round(step * beat * rate);
    for (let i = 0; i < 1.6 * rate && from + i < sound.length; i++) {
      const time = i / rate;
      const turn = 2 * Math.PI * pitch * time;
      const tone = Math.sin(turn) + 0.25 * Math.sin(2 * turn) * Math.exp(-9 * time);
      sound[from + i] += 0.16 * tone * Math.min(1, time * 300) * Math.exp(-3.2 * time);
    }
  }
  const file = Buffer.alloc(44 + sound.length * 2);
  file.write('RIFF');
  file.writeUInt32LE(36 + sound.length * 2, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(rate, 24);
  file.writeUInt32LE(rate * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(sound.length * 2, 40);
  sound.forEach((level, i) => {
    file.writeInt16LE(Math.round(Math.max(-1, Math.min(1, level)) * 32767), 44 + i * 2);
  });
  return file;
}
