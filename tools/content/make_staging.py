"""Makes the tables of the match's cameras and short scenes, and the cameras' clips, in OUT."""
import sys
from pathlib import Path

from staging import cameras, directions
from table_file import constants, save_tables


def main(out):
    save_tables(out, {"CameraDataTBL": cameras.rows(), "IngameDirectionCondition": directions.rows(),
                      "IngameDirectionConstTBL": constants(directions.STRIKEOUT_VIEWS)})
    (out / "Camera").mkdir(parents=True, exist_ok=True)
    for name, clip in cameras.clips().items():
        (out / "Camera" / f"{name}.xml").write_text(clip, encoding="utf-8")


if __name__ == "__main__":
    main(Path(sys.argv[1]))
