"""The schedules of the pennant race, and which level plays which."""
from clubs import CLUBS
from league import teams

YEAR, LEVELS, MAX_TEAMS = 2026, 8, 30
DAILY, WITH_REST = "SeasonSchedule_Daily", "SeasonSchedule_Rest"
LEVELS_WITH_REST = (2, 5, 8)
# In schedules with days of rest, this round of each half of the season is spread over two days.
SPREAD_ROUND = 4


def first_half():
    """Everybody meets everybody once, at home and away by turns: rounds of (home, away)."""
    pivot, *circle = [teams.team_id(club) for club in CLUBS]
    for day in range(len(circle)):
        pairs = [(pivot, circle[day], day)]
        pairs += [(circle[(day + step) % len(circle)], circle[day - step], step) for step in range(1, len(CLUBS) // 2)]
        yield [(one, other) if turn % 2 == 0 else (other, one) for one, other, turn in pairs]


def spread(half):
    games = half[SPREAD_ROUND - 1]
    return half[:SPREAD_ROUND - 1] + [games[1::2], games[::2]] + half[SPREAD_ROUND:]


def schedule_rows(half):
    """The second half mirrors the first; the derby and the all-star game open it."""
    rounds = half + [[(away, home) for home, away in games] for games in half]
    rows = []
    for number, games in enumerate(rounds, 1):
        event = int(number == len(half) + 1)
        for match, (home, away) in enumerate(games, 1):
            rows.append([len(rows) + 1, number, match, home, away, event, event, 0])
    return rows


def tables():
    half = list(first_half())
    clubs = [teams.team_id(club) for club in CLUBS] + [0] * (MAX_TEAMS - len(CLUBS))
    return {
        "SeasonSpecTBL": [[YEAR, level, WITH_REST if level in LEVELS_WITH_REST else DAILY, *clubs]
                          for level in range(1, LEVELS + 1)],
        DAILY: schedule_rows(half),
        WITH_REST: schedule_rows(spread(half)),
    }
