"""The steps that lead new and returning users of each club through their first week."""
from clubs import CLUBS

NEW_USER, RETURNING = 1, 2
TERM = 1
CARD, ITEM = 1, 2
PACK = 101
# A place in SPECIALS of players.py.
ALL_STAR = 103
SEASON_LINK, VERSUS_LINK, HOMERUN_LINK, ENCHANT_LINK = (510, 0), (520, 0), (530, 0), (200, 5)
# For each step: the text, what the user has to do (a `Deed` of the stand-in), how often, and the screen where it is
# done.
STEPS = [(805088, 1, 1, SEASON_LINK), (828015, 21, 1, ENCHANT_LINK), (805088, 1, 3, SEASON_LINK),
         (828014, 15, 1, HOMERUN_LINK), (805087, 2, 2, SEASON_LINK), (828013, 12, 1, VERSUS_LINK),
         (805088, 1, 5, SEASON_LINK)]


def steps():
    for user in (NEW_USER, RETURNING):
        for club in CLUBS:
            for step, (text, deed, count, link) in enumerate(STEPS, 1):
                reward = (ITEM, PACK, 1) if step < len(STEPS) else (CARD, club.number * 1000 + ALL_STAR, 1)
                yield [user * 1000 + club.number * 10 + step, user, club.number, step, text, deed, count, *reward, *link, TERM, 0]


def tables():
    return {"MissionNewPlayerTBL": list(steps())}
