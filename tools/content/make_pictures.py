"""Draws every atlas and picture into OUT. docs/look.md lists their names."""
import sys
from pathlib import Path

from pictures import common

for module in (common,):
    module.make(Path(sys.argv[1]))
