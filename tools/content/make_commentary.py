"""Speaks the commentator's lines into OUT/Sound/commentary, and writes the two tables that say when."""
import multiprocessing
import random
import re
import shutil
import sys
from pathlib import Path

from league import players
from sounds import booth, commentary
from table_file import save_tables

FIRST_GROUP, GROUPS_IN_A_ROW = 500001, 10


def player_names():
    tables = players.tables(random.Random(players.SEED))
    english = {row[0]: row[2] for row in tables["StringPlayerTBL"]}
    return {card[1]: english[card[8]] for card in tables["PlayerTBL"]}


def main(out):
    groups, situations, lines, recordings = [], [], [], {}
    for situation, (priority, remark) in commentary.remarks(player_names()).items():
        groups += [group for group in remark if group not in groups]
        ids = [FIRST_GROUP + groups.index(group) for group in remark]
        situations.append([situation, "", priority, *ids, *[""] * (GROUPS_IN_A_ROW - len(ids))])
    for number, group in enumerate(groups, FIRST_GROUP):
        for line in group:
            name = re.sub(r"\W+", "_", line.words.lower().replace("'", "")).strip("_") or "silence"
            takes = recordings.setdefault(name, {})
            file = takes.setdefault((line.words, line.mood, line.wait), f"{name}_{len(takes) + 1}")
            lines.append([number, file, line.words.replace(",", "，"), line.check, line.param])

    save_tables(out, {"CommentatorTBL": situations, "CommentatorListTBL": lines})
    folder = out / "Sound" / "commentary"
    shutil.rmtree(folder, ignore_errors=True)
    with multiprocessing.Pool() as pool:
        pool.starmap(booth.record, [(folder / f"{file}.wav", *take) for takes in recordings.values() for take, file in takes.items()])


if __name__ == "__main__":
    main(Path(sys.argv[1]))
