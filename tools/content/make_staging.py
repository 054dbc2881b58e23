"""Makes the tables of the match's cameras and short scenes, and the cameras' clips, in OUT."""
import sys
from pathlib import Path

from staging import cameras, directions


def main(out):
    tables = {"CameraDataTBL": cameras.rows(), "IngameDirectionCondition": directions.rows(), "IngameDirectionConstTBL": [directions.STRIKEOUT_VIEWS]}
    files = {f"TBL/{name}.csv": "".join(",".join(map(str, row)) + "\n" for row in rows) for name, rows in tables.items()}
    for path, text in (files | {f"Camera/{name}.xml": clip for name, clip in cameras.clips().items()}).items():
        (out / path).parent.mkdir(parents=True, exist_ok=True)
        (out / path).write_text(text, encoding="utf-8")


if __name__ == "__main__":
    main(Path(sys.argv[1]))
