"""Synthesises the music into OUT/Sound/BGM and the interface's sounds into OUT/Sound/UI."""
import sys
from pathlib import Path

from sounds import effects, music

for module in (effects, music):
    module.make(Path(sys.argv[1]) / "Sound")
