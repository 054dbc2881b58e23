"""Badges of team abilities, ranks, club roles and equipment grades; club marks and trophies."""
from . import cards, crests, icons, items, portraits, props
from .atlas import Atlas
from .canvas import Canvas, polar, stamp
from .palette import BRONZE_METAL, DANGER, GOLD_METAL, INK, SILVER_METAL, WHITE, alpha, dark, light, shaded

SHAPES = [lambda c, r: c.rect(-r * 0.88, -r * 0.88, r * 1.76, r * 1.76, r / 4), lambda c, r: c.circle(0, 0, r * 0.95),
          lambda c, r: c.regular(0, 0, r, 6), lambda c, r: c.regular(0, 4, r * 1.04, 5)]
METALS = [BRONZE_METAL, SILVER_METAL, GOLD_METAL] + [[light(c, 0.75), c, dark(c, 0.35)] for c in
                                                     ("3FD9B8", "45A9FF", "B07CFF", "FF5F75", "FF9F1C")]
EQUIPMENT_GRADES = [("C", "865145"), ("B", "7C8BA8"), ("A", "B9962A"), ("S", "1082C8"), ("SS", "D8504A"), ("SSS", "B012C4")]
# Two colours for each grade from S on: the first for the batters' set, the second for the pitchers'.
EQUIPMENT_SETS = ["F0A012", "1E90FF", "E8394F", "25BE6E", "8E4FF0", "F0568C"]


def set_mark(c, number):
    c.regular(0, 0, 46, 6).fill(EQUIPMENT_SETS[number - 1]).stroke(WHITE, 6)
    c.place(0, 0, 0.6, icons.ball if number % 2 == 0 else icons.bat)


def rank(c, number):
    metal = METALS[number - 1]
    for _ in c.both_sides():
        for feather in range(min(number, 5)):
            with c.at(*polar(0, 0, 39, 150 - feather * 24), turn=55 - feather * 18):
                c.ellipse(0, 0, 5.5, 12).stroke(INK, 2).fill(metal)
    with c.at(scale=0.82):
        c.path(crests.SHIELD).stroke(INK, 4).fill(metal)
    with c.at(scale=0.66):
        c.path(crests.SHIELD).fill([dark(metal[2], 0.35), dark(metal[2], 0.75)])
    c.glyph("crown" if number > 5 else "star", 0, -2, 42).fill(metal[:2])


def live_rank(c):
    crests.field(c, crests.LEAGUE)
    c.place(0, -12, 0.48, props.ball)
    c.rect(-36, 10, 72, 24, 5).fill(shaded(DANGER)).stroke(WHITE, 2).text("LIVE", 0, 22, 25).fill()


def series(c, color, metal, stars):
    """A stage of the post-season: home plate with a cup, and a star for each step of the ladder."""
    plate = ((-42, -45), (42, -45), (42, 14), (0, 47), (-42, 14))
    c.polygon(*plate).stroke(INK, 5).fill(metal)
    with c.at(0, -1.5, 0.88):
        c.polygon(*plate).fill([color, dark(color, 0.6)])
    c.place(0, 2, 0.56, items.trophy, metal)
    for star in range(stars):
        c.star((star - (stars - 1) / 2) * 15, -32, 6.5).fill()


def halo(c, shape):
    for radius in range(48, 30, -1):
        with c.faded((49 - radius) * 0.007):
            shape(c, radius).fill(WHITE)


def skin(c, number):
    """A pattern between the colour and the icon of a club's emblem."""
    veil = alpha(WHITE, 0.28)
    if number == 1:
        c.circle(32, 32, 27).fill(veil)
    elif number == 2:
        c.polygon((8, 36), (36, 8), (56, 8), (8, 56)).fill(veil)
    elif number == 3:
        for y in (14, 30, 46):
            c.polygon((8, y), (32, y + 12), (56, y), (56, y + 7), (32, y + 19), (8, y + 7)).fill(veil)
    elif number == 4:
        c.rect(32, 6, 26, 52, 6).fill(veil)
    elif number == 5:
        for turn in range(0, 360, 45):
            c.polygon((32, 32), polar(32, 32, 27, turn), polar(32, 32, 27, turn + 22)).fill(veil)
    else:
        c.circle(32, 32, 25).stroke(veil, 6)


def add_to(atlas):
    for number, shape in enumerate(SHAPES, 1):
        stamp(atlas.add(f"T_BADGE_{number:03}", 64), lambda c: shape(c, 47).fill(["2B4170", "111C35"]))
        stamp(atlas.add(f"T_BADGE_Color_{number:03}", 64), lambda c: shape(c, 39).fill([WHITE, "8C8C8C"]))
        stamp(atlas.add(f"T_BADGE_Frame_{number:03}", 64), lambda c: shape(c, 45).stroke([WHITE, "B4B4B4"], 6))
    for number, (letter, shape) in enumerate(zip("ABC", SHAPES), 1):
        stamp(atlas.add(f"Badge_Use_Blur_{number:02}", 96), halo, shape)
        stamp(atlas.add(f"Eff_A_Deck_IMG_{letter}1", 96), lambda c: shape(c, 37).stroke(WHITE, 3))
    stamp(atlas.add("icon_sandglass", 64), lambda c: c.glyph("timer-sand", 0, 0, 92).fill())
    stamp(atlas.add("T_BADGE_Roster_003", 44), crests.league_star, crests.LEAGUE)


def make(out):
    abilities, ranks, roles, grades = (Atlas() for _ in range(4))
    for number, glyph in enumerate(cards.SKILLS, 1):
        abilities.add(f"ability_{number:02}", 36).glyph(glyph, 18, 18, 34).fill()
    for suffix, size in (("", 64), ("_128", 128)):
        stamp(ranks.add(f"N_RANK_LIVE{suffix}", size), live_rank)
        for number in range(1, len(METALS) + 1):
            stamp(ranks.add(f"rank_{number}{suffix}", size), rank, number)
    for number in range(1, len(METALS) + 1):
        ranks.add(f"mark_{number}", 32).circle(16, 16, 14).fill(INK).stroke(METALS[number - 1], 2.5).text(str(number), 16, 16, 22).fill()
    for stars, (letter, color, metal) in enumerate(zip("cbas", ("12805C", "1B4FA8", "7A3FD0", "C62B4E"),
                                                       (BRONZE_METAL, SILVER_METAL, GOLD_METAL, GOLD_METAL)), 1):
        stamp(ranks.add(f"series_{letter}", 120), series, color, metal, stars)
    stamp(Canvas(260, 260), items.trophy, GOLD_METAL, "crown").save(out, "Texture/Trophy/Champions")
    for number, role in enumerate([("E09A14", "crown"), ("9B5CF6", "star"), ("1E90FF", "shield"), ("62759C", "account")], 1):
        stamp(roles.add(f"auth_{number}", 40), props.token, *role)
    for number, (letter, color) in enumerate(EQUIPMENT_GRADES, 1):
        cards.tag(grades.add(f"equip_grade_{number}", 24, 20), color, letter)
    for number in range(1, len(EQUIPMENT_SETS) + 1):
        stamp(grades.add(f"equip_set_{number}", 24), set_mark, number)
    for name, is_pitcher in (("TM_Playerbatter", False), ("TM_Playerpitcher", True)):
        grades.add(name, 128, 150).place(64, 0, 0.5, portraits.silhouette, is_pitcher, WHITE)
    for number, (letter, color) in zip((5, 4, 3, 2), cards.GRADES[1:]):  # The trainers' badges.
        cards.tag(grades.add(f"EQUIP_ICON_0{number}", 24, 20), color, letter)
    for atlas, name in ((abilities, "A_TeamAbilityIcon"), (ranks, "GredeEmblem"), (ranks, "A_SeasonEmblem"),
                        (roles, "A_ClubAuthIcon"), (grades, "A_EQUIP")):
        atlas.save(out, f"UIAtlas/{name}")
    for number, glyph in enumerate(["crown", "fire", "paw", "rocket", "sword", "castle", "flash", "diamond"], 1):
        Canvas(64, 64).glyph(glyph, 32, 32, 56).stroke(INK, 4).fill([WHITE, "C9D5E6"]).save(out, f"Texture/Club/Emblem/mark_{number}")
    for number in range(1, 7):
        picture = Canvas(64, 64)
        skin(picture, number)
        picture.save(out, f"Texture/Club/BackGround/skin_{number}")
    for name, metal in zip(("bronze", "silver", "gold", "jade", "sapphire", "amethyst"), METALS):
        for glyph in ("crown", "star", "fire", "flash", "security"):
            stamp(Canvas(128, 128), items.trophy, metal, glyph).save(out, f"Texture/Trophy/{name}_{glyph}")
