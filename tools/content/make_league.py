"""Makes the league's clubs and players as tables in OUT/TBL. The same seed gives the same league."""
import random
import sys
from pathlib import Path

from athletes import catalogue
from league import attendance, badges, clubdays, collection, legends, lineups, looks, monsters, myplayer, packs, pieces, players, prices, programme, schedules, teams


def main(out):
    folder = Path(out) / "TBL"
    folder.mkdir(parents=True, exist_ok=True)
    people = players.tables(random.Random(players.SEED))
    for name, rows in (teams.tables() | attendance.tables() | clubdays.tables() | catalogue.tables() | collection.tables() | legends.tables() | monsters.tables() | myplayer.tables() | looks.tables() | badges.tables() | pieces.tables() | prices.tables() | programme.tables() | schedules.tables() | people | lineups.tables(people["PlayerTBL"]) | packs.tables(people["PlayerTBL"])).items():
        lines = (",".join(map(str, row)) + "\n" for row in rows)
        (folder / f"{name}.csv").write_text("".join(lines), encoding="utf-8")


if __name__ == "__main__":
    main(sys.argv[1])
