"""The commentator's voice: close to the microphone, and evenly loud."""
import numpy as np

from .speech import pressed, say
from .synth import clock, write

VOICE = "awb"
BREATH = 0.1
LOUDEST = 0.45


def record(file, words, mood, wait):
    if not words:
        return write(file, np.zeros_like(clock(wait + 0.01)))
    voice = pressed(say(words, VOICE, mood.pitch, mood.stretch), drive=1.6, chest=550)
    voice *= min(mood.level / voice.std(), LOUDEST / np.abs(voice).max())
    write(file, np.concatenate([np.zeros_like(clock(wait)), voice, np.zeros_like(clock(BREATH))]))
