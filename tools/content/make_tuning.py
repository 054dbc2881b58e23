"""Writes the match's long tables into OUT/TBL from their short descriptions in tuning/, and OUT/SPLData.bytes."""
import sys
from pathlib import Path

from tuning import curves, fielding, formations, pitches, spline


def cell(value):
    return f"{round(value, 4) + 0.0:g}" if isinstance(value, float) else str(value)


def main(out):
    folder = out / "TBL"
    folder.mkdir(parents=True, exist_ok=True)
    for module in (curves, fielding, formations, pitches):
        for name, rows in module.tables().items():
            (folder / f"{name}.csv").write_text("".join(",".join(map(cell, row)) + "\n" for row in rows))
    (out / "SPLData.bytes").write_bytes(spline.data())


main(Path(sys.argv[1]))
