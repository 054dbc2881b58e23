"""Instruments, and a track to play them on. Pitches are MIDI numbers, times are seconds."""
import functools
import wave

import numpy as np

RATE = 22050


def clock(seconds):
    return np.arange(int(seconds * RATE)) / RATE


def hertz(pitch):
    return 440 * 2 ** ((pitch - 69) / 12)


def shaped(samples, attack=0.003, release=0.03):
    """Fades both ends, so that a note never clicks."""
    t = np.arange(len(samples)) / RATE
    return samples * np.minimum(1, t / attack) * np.minimum(1, t[::-1] / release)


def partials(pitch, t, *series):
    """Each partial is (multiple of the pitch, level, decay per second)."""
    return sum(level * np.exp(-decay * t) * np.sin(2 * np.pi * hertz(pitch) * multiple * t)
               for multiple, level, decay in series if hertz(pitch) * multiple < RATE / 2)


def instrument(*series, attack=0.003, release=0.03, chorus=0):
    @functools.cache
    def play(pitch, seconds):
        t = clock(seconds + release)
        tone = partials(pitch - chorus, t, *series) + 0.5 * partials(pitch + chorus, t, *series)
        return shaped(tone / 1.5, attack, release)
    return play


bell = instrument((1, 1, 5), (2, 0.35, 8), (3, 0.12, 12), (4.2, 0.08, 20), release=0.4)
mallet = instrument((1, 1, 22), (4, 0.25, 60), release=0.08)
keys = instrument((1, 1, 2.2), (2, 0.45, 3.5), (3, 0.18, 6), (4, 0.08, 9), release=0.1, chorus=0.03)
pluck = instrument(*((n, 1 / n, 4 + 3 * n) for n in range(1, 8)), release=0.06)
bass = instrument((1, 1, 1.5), (2, 0.55, 3), (3, 0.28, 6), (4, 0.12, 9), attack=0.006)
organ = instrument((1, 0.8, 0), (2, 0.55, 0), (3, 0.35, 2), (4, 0.18, 0), (6, 0.08, 1), attack=0.008, release=0.05, chorus=0.05)
brass = instrument(*((n, 0.8 / n ** 1.15, 0.5 + 0.35 * n) for n in range(1, 10)), attack=0.03, release=0.09, chorus=0.04)
pad = instrument(*((n, 1 / n ** 1.7, 0) for n in range(1, 6)), attack=0.3, release=0.45, chorus=0.07)


def noise(seconds, low, high):
    samples = np.random.RandomState(low).randn(int(seconds * RATE))
    frequency = np.fft.rfftfreq(len(samples), 1 / RATE) + 1
    samples = np.fft.irfft(np.fft.rfft(samples) / (1 + (low / frequency) ** 4) / (1 + (frequency / high) ** 4), len(samples))
    return samples / np.abs(samples).max()


def hit(seconds, low, high):
    return shaped(noise(seconds, low, high) * np.exp(-6 * clock(seconds) / seconds), 0.001, 0.01)


def glide(seconds, start, end):
    return np.sin(2 * np.pi * np.cumsum(hertz(np.linspace(start, end, int(seconds * RATE)))) / RATE)


def whoosh(seconds):
    return shaped(noise(seconds, 700, 3500), seconds * 0.7, seconds * 0.3) * 0.7


def riser(seconds, start, end):
    return shaped(0.25 * glide(seconds, start, end) + 0.15 * glide(seconds, start + 7, end + 7) + whoosh(seconds), seconds * 0.6, 0.1)


KICK = shaped(glide(0.22, 48, 22) * np.exp(-16 * clock(0.22)), 0.001)
SNARE = hit(0.2, 900, 6000) + 0.4 * glide(0.2, 56, 50) * np.exp(-35 * clock(0.2))
HAT = hit(0.06, 6000, 10000)
CYMBAL = hit(1.6, 3500, 9000)
CRACK = hit(0.07, 1000, 4500) + 0.6 * glide(0.07, 86, 82) * np.exp(-80 * clock(0.07))


def write(file, samples):
    file.parent.mkdir(parents=True, exist_ok=True)
    with wave.open(str(file), "wb") as out:
        out.setparams((1, 2, RATE, 0, "NONE", ""))
        out.writeframes((samples * 32767).astype("<i2").tobytes())


class Track:
    def __init__(self):
        self.parts = []

    def add(self, start, samples, level=1):
        self.parts.append((round(start * RATE), samples * level))
        return self

    def run(self, start, voice, pitches, step, seconds=0.2, level=1):
        """Notes one after another; with a step of 0, a chord."""
        for index, pitch in enumerate(pitches):
            self.add(start + index * step, voice(pitch, seconds), level)
        return self

    def mixed(self, hall, wet=0):
        dry = np.zeros(max(start + len(samples) for start, samples in self.parts) + int(hall * RATE))
        for start, samples in self.parts:
            dry[start:start + len(samples)] += samples
        if not hall:
            return dry
        echo = hit(hall, 300, 3500)
        size = 1 << len(dry).bit_length()
        ringing = np.fft.irfft(np.fft.rfft(dry, size) * np.fft.rfft(echo / np.linalg.norm(echo), size))
        return dry + wet * ringing[:len(dry)]

    def save(self, file, peak, hall=0, loop=0, wet=0.16):
        """What rings on past the end of a loop is heard at its start."""
        samples = self.mixed(hall, wet)
        if loop:
            samples, tail = np.split(samples, [round(loop * RATE)])
            samples[:len(tail)] += tail
        write(file, samples / np.abs(samples).max() * peak)
