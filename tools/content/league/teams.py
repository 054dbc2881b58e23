"""The team tables. The clubs' names are texts of content/TBL/StringTBL.csv, ten ids to a club."""
from athletes import catalogue
from clubs import ALL_STARS, CLUBS
from table_file import constants

FIRST_NAME_ID, ALL_STAR_NAME_ID = 803500, 820020
# Two kinds of texts begin after these ids: the five places in a league, and what each place means for a new manager.
PLACE_ID, OUTLOOK_ID = 817510, 817520
# For each club: the year in which it was founded, its championships, and its place last season.
HISTORY = [(1901, 11, 2), (1924, 6, 4), (1935, 4, 3), (1912, 9, 1), (1977, 3, 5),
           (1948, 2, 3), (1962, 5, 1), (1956, 4, 2), (1931, 7, 5), (1998, 1, 4)]
# For each league: the place of the club whose colours its all-star team wears.
ALL_STAR_HOSTS = (1, 3)


def team_id(club):
    """The ids are above 255, because in the post-season's bracket a lower id stands for a team that is not known yet."""
    return 900 + club.number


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
            f"uniform_{club.number}", club.number, *cheers, *logos, *rivals, 0]


def all_star_rows(side, index):
    """The group and list rows of a league's all-star side, which borrows ground and uniforms from one of its clubs."""
    host = [club for club in CLUBS if league_of(club) == index + 1][ALL_STAR_HOSTS[index]]
    names = [ALL_STAR_NAME_ID + 4 * index + form for form in range(4)]
    main, accent = 10 * side.number + 1, 10 * side.number + 2
    borrowed = list_row(host)
    return ([side.number, *names, main, accent, main, 0, 1, 0, 0, host.number, side.code],
            [team_id(side), side.number, f"{side.city} {side.name}", side.code, *borrowed[4:15], *[side.code] * 6, 0, 0, 0, 0])


def history_row(club):
    year, titles, place = HISTORY[club.number - 1]
    ground, story = (FIRST_NAME_ID + 10 * club.number + form for form in (4, 5))
    return [club.number, team_id(club), year, titles, ground, PLACE_ID + place, story, OUTLOOK_ID + place, club.number, 0, 0, club.code]


def color_rows(club):
    for index, (role, digits) in enumerate([("main", club.color), ("accent", club.accent)], 1):
        yield [10 * club.number + index, f"{club.code}_{role}", *(round(part / 255, 4) for part in bytes.fromhex(digits))]


def tables():
    groups, lists = zip(*(all_star_rows(side, index) for index, side in enumerate(ALL_STARS)))
    return {
        "TeamGroupTBL": [group_row(club) for club in CLUBS] + list(groups),
        "TeamListTBL": [list_row(club) for club in CLUBS] + list(lists),
        "SeasonAllStarDefineTBL": constants(dict(zip("AB", map(team_id, ALL_STARS)))),
        "TeamCreateListTBL": [history_row(club) for club in CLUBS],
        "TeamColorTBL": [row for club in CLUBS + ALL_STARS + catalogue.EDITIONS for row in color_rows(club)] + [[catalogue.WHITE, "white", 1, 1, 1], [catalogue.INK, "ink", .04, .06, .13]],
    }
