"""Speech from flite. Its library is called directly, because starting the program costs more than a line does."""
import ctypes
import functools

import numpy as np

from .synth import RATE, shaped


class Voice(ctypes.Structure):
    _fields_ = [("name", ctypes.c_char_p), ("features", ctypes.c_void_p)]


class Wave(ctypes.Structure):
    _fields_ = [("type", ctypes.c_char_p), ("rate", ctypes.c_int), ("length", ctypes.c_int), ("channels", ctypes.c_int),
                ("samples", ctypes.POINTER(ctypes.c_short))]


flite = ctypes.CDLL("libflite.so.1")
flite.flite_text_to_wave.restype = ctypes.POINTER(Wave)
flite.flite_init()


@functools.cache
def load(name):
    register = ctypes.CDLL(f"libflite_cmu_us_{name}.so.1")[f"register_cmu_us_{name}"]
    register.restype = ctypes.POINTER(Voice)
    return register(None)


def resampled(samples, ratio):
    """`ratio` times as many samples."""
    size = 1 << len(samples).bit_length()
    return np.fft.irfft(np.fft.rfft(samples, size), round(size * ratio / 256) * 256)[:int(len(samples) * ratio)]


def say(text, voice, pitch=1, stretch=1):
    """Speaks a text, without silence at the ends and with a peak of 1. The voice rms ignores `pitch`."""
    speaker = load(voice)
    for feature, value in ((b"f0_shift", pitch), (b"duration_stretch", stretch)):
        flite.flite_feat_set_float(ctypes.c_void_p(speaker.contents.features), feature, ctypes.c_float(value))
    ctypes.CDLL(None).srand(1)  # The hiss of consonants is the same in every build.
    wave = flite.flite_text_to_wave(text.encode(), speaker)
    samples = resampled(np.ctypeslib.as_array(wave.contents.samples, [wave.contents.length]), RATE / wave.contents.rate)
    flite.delete_wave(wave)
    samples /= np.abs(samples).max()
    heard = np.flatnonzero(np.abs(samples) > 0.015)
    return shaped(samples[max(0, heard[0] - 200):heard[-1] + 400], 0.005, 0.015)


def pressed(samples, drive, chest):
    """A raised voice has less below `chest` hertz, and less between its loud and its soft parts."""
    size = 1 << len(samples).bit_length()
    hertz = np.fft.rfftfreq(size, 1 / RATE)
    tilt = hertz / np.hypot(hertz, chest) / (1 + (hertz / 5000) ** 4)
    bright = np.fft.irfft(np.fft.rfft(samples, size) * tilt)[:len(samples)]
    return np.tanh(drive * bright / np.abs(bright).max())
