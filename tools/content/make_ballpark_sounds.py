"""Makes the sounds of the field and the crowd into OUT/Sound/Effect, and the chants into OUT/Sound/Cheer."""
import sys
from pathlib import Path

from sounds import crowd, field

for module in (field, crowd):
    module.make(Path(sys.argv[1]) / "Sound")
