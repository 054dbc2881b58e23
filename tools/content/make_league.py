"""Makes the league's clubs and players as tables in OUT/TBL. The same seed gives the same league."""
import random
import sys
from pathlib import Path

from athletes import catalogue
from league import (attendance, badges, clubdays, collection, legends, lineups, looks, monsters, myplayer, packs, pieces, players, prices, programme,
                    schedules, teams)
from table_file import save_tables


def main(out):
    people = players.tables(random.Random(players.SEED))
    cards = people["PlayerTBL"]
    for tables in people, lineups.tables(cards), packs.tables(cards):
        save_tables(out, tables)
    for module in (attendance, badges, catalogue, clubdays, collection, legends, looks, monsters, myplayer, pieces, prices, programme, schedules, teams):
        save_tables(out, module.tables())


if __name__ == "__main__":
    main(Path(sys.argv[1]))
