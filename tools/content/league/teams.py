"""The team tables. The clubs' names are texts of content/TBL/StringTBL.csv, ten ids to a club."""
from athletes import catalogue
from clubs import CLUBS

FIRST_NAME_ID = 803500
# Before the texts of the five places in a league, and of what each means for a new manager.
PLACE_ID, OUTLOOK_ID = 817510, 817520
# By club: the year it was founded, its championships, its place last season.
HISTORY = [(1901, 11, 2), (1924, 6, 4), (1935, 4, 3), (1912, 9, 1), (1977, 3, 5),
           (1948, 2, 3), (1962, 5, 1), (1956, 4, 2), (1931, 7, 5), (1998, 1, 4)]


def team_id(club):
    return 100 + club.number


def league_of(club):
    return 1 if club.number <= len(CLUBS) // 2 else 2


def group_row(club):
    names = [FIRST_NAME_ID + 10 * club.number + form for form in range(4)]
    main, accent = 10 * club.number + 1, 10 * club.number + 2
    return [club.number, *names, main, accent, main, 1, 1, league_of(club), 1, club.number, club.code]


def list_row(club):
    others = [other.number for other in CLUBS if league_of(other) == league_of(club) and other != club]
    rivals = sorted(others, key=lambda number: abs(number - club.number))[:3]
    away, home = catalogue.uniform_id(club, False), catalogue.uniform_id(club, True)
    cheers, logos = [""] * 5, [club.code] * 6
    return [team_id(club), club.number, f"{club.city} {club.name}", club.code, *[f"FLG_{club.code}"] * 2, home, away,
            "uniform", club.number, *cheers, *logos, *rivals, 0]


def history_row(club):
    year, titles, place = HISTORY[club.number - 1]
    ground, story = (FIRST_NAME_ID + 10 * club.number + form for form in (4, 5))
    return [club.number, team_id(club), year, titles, ground, PLACE_ID + place, story, OUTLOOK_ID + place, club.number, 0, 0, club.code]


def color_rows(club):
    for index, (role, digits) in enumerate([("main", club.color), ("accent", club.accent)], 1):
        yield [10 * club.number + index, f"{club.code}_{role}", *(round(part / 255, 4) for part in bytes.fromhex(digits))]


def tables():
    return {
        "TeamGroupTBL": [group_row(club) for club in CLUBS],
        "TeamListTBL": [list_row(club) for club in CLUBS],
        "TeamCreateListTBL": [history_row(club) for club in CLUBS],
        "TeamColorTBL": [row for club in CLUBS for row in color_rows(club)] + [[catalogue.WHITE, "white", 1, 1, 1], [catalogue.INK, "ink", .04, .06, .13]],
    }
