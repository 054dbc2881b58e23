"""The monster cards: the first event has those of six clubs. Nobody can buy or sell one."""
from league.legends import ANY_CLUB, fifteen, slot
from league.players import ALLSTAR, SEASON

EVENT = 1
# A monster is made out of other cards. For each one: its club, and how many of the club's enchanted players the recipe
# takes besides three special cards.
CARDS = [(2, 0), (4, 0), (1, 1), (5, 1), (8, 2), (9, 2)]
# Places among a club's special cards.
MONSTER_PLACE, ALLSTAR_BATTER = 108, 103


def tables():
    cards, recipes = [], []
    for monster, (club, more) in enumerate(CARDS, 1):
        cards.append([EVENT, monster, club * 1000 + MONSTER_PLACE, monster, ANY_CLUB])
        slots = [slot(player=club * 1000 + ALLSTAR_BATTER), slot(kind=ALLSTAR), slot(kind=SEASON)]
        recipes.append([EVENT, monster, *fifteen(slots + [slot(team=club, enchant=4)] * more)])
    return {"MosterPlayerListTBL": cards, "MosterMaterialTBL": recipes}
