"""The pictures of the offers that come up by themselves, and of the special ones."""
from . import items, posters, props
from .atlas import Atlas
from .canvas import Canvas
from .palette import GOLD_METAL


def growth(c):
    c.place(-46, -34, 0.95, items.gift, turn=-8)
    c.place(52, -20, 0.9, items.gift, turn=9)
    c.place(0, 46, 1.2, items.chest, GOLD_METAL, "1F6B45")


def gems(c):
    c.place(0, -30, 1.3, items.chest, GOLD_METAL, "6C35CC")
    c.place(-50, 56, 0.8, items.pile, props.gem)
    c.place(54, 58, 0.75, items.pile, props.coin)


# Pictures beside the contents of an offer, and behind the tile of a special one.
OFFERS = {"growth": ("1F8A5B", growth, 1.2), "star": ("6C35CC", posters.legend, 1), "lineup": ("1673E0", posters.team, 0.86),
          "comeback": ("D9531E", posters.mission, 1.1)}
SPECIAL = {"POPUP_BG_002": ("1673E0", posters.team), "POPUP_BG_003": ("E08A12", gems), "POPUP_BG_004": ("1F8A5B", growth)}


def make(out):
    for name, (color, subject, size) in OFFERS.items():
        c = Canvas(240, 330, 1)
        posters.scene(c, color, subject, 120, size)
        c.save(out, f"Texture/Banner/offer_{name}")
    atlas = Atlas()
    for name, (color, subject) in SPECIAL.items():
        posters.scene(atlas.add(name, 242, 190), color, subject, 121, 0.7)
    atlas.save(out, "UIAtlas/A_SpecialProduct")
