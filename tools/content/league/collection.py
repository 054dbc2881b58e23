"""The themes of the collection book, with the cards that each asks for and what it pays.

All rewards together are worth less than the fees for which somebody could borrow the cards on the market.
"""
from clubs import CLUBS

LEAGUES = ((31, 805195, range(1, 6)), (32, 805196, range(6, 11)))
BEST, ANY_LEVEL, BEST_LEVEL = 103, 1, 5
LEGEND_PACK = (104, 1)

# For each theme (a club has all of them): the name, the cards' places in the club's list, their lowest enchant level,
# the place of the card whose picture is shown, and the reward.
THEMES = ((805149, (101, 103, 104), ANY_LEVEL, 106, (2, 60)),
          (805197, (2, 3, 4, 5), 3, 5, (102, 1)),
          (805198, (6, 7, 8), 3, 7, (208, 2)),
          (805199, (16, 17, 18, 19, 20), 5, 16, (103, 1)))


def tables():
    themes, places = [], []

    def add(uid, group, name, order, reward, picture, is_special, league, cards, enchant):
        themes.append([uid, group, name, name, order, *reward, picture, int(is_special), league])
        places.extend([uid, card, enchant, 0] for card in cards)

    for order, (name, players, enchant, picture, reward) in enumerate(THEMES):
        for club in CLUBS:
            n = club.number
            add(100 * order + n, n, name, order + 1, reward, n * 1000 + picture, False, 1 if n <= 5 else 2,
                [n * 1000 + player for player in players], enchant)
    for league, (group, name, clubs) in enumerate(LEAGUES, 1):
        cards = [n * 1000 + BEST for n in clubs]
        add(group, group, name, 1, LEGEND_PACK, clubs[0] * 1000 + 106, True, league, cards, BEST_LEVEL)
    return {"CollectionTBL": themes, "CollectionListTBL": places}
