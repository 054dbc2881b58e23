"""Writes the match's long tables into OUT/TBL from their short descriptions in tuning/, and OUT/SPLData.bytes."""
import sys
from pathlib import Path

from table_file import save_tables
from tuning import batted_ball, curves, fielding, formations, pitches, running, spline


def cell(value):
    return f"{round(value, 4) + 0.0:g}" if isinstance(value, float) else value


def main(out):
    for module in (batted_ball, curves, fielding, formations, pitches, running):
        save_tables(out, {name: [map(cell, row) for row in rows] for name, rows in module.tables().items()})
    (out / "SPLData.bytes").write_bytes(spline.data())


main(Path(sys.argv[1]))
