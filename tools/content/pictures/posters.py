"""The main menu's tiles and the banners."""
from itertools import zip_longest

from clubs import CLUBS

from . import cards, crests, items, portraits, props, stadium
from .atlas import Atlas
from .canvas import HEADLINE, Canvas, linear
from .palette import GOLD, GOLD_METAL, INK, NIGHT, WHITE, alpha, dark, light, shaded
from .words import LETTERING


def card(c, look, club, number):
    c.rect(-77, -101, 158, 214, 12).fill("00000050")
    with c.at(-75, -105):
        color, trim, *_ = cards.LOOKS[look]
        cards.front(c, look)
        with c.rect(0, 0, 150, 170).inside():
            c.place(75, 10, 0.56, portraits.player, club, number)
        c.place(0, 162, 1, cards.bar, color, trim)
        for star in range(5):
            c.star(31 + star * 22, 186, 10).fill(GOLD_METAL)
        cards.border(c, trim)


# The subjects are drawn around the origin, and are about 200 units high.
def team(c, club=CLUBS[0]):
    for x, y, size, number in ((-78, -70, 0.6, 2), (78, -70, 0.6, 4), (0, -98, 0.76, 6)):
        c.place(x, y + 14, size, portraits.player, club, number)


def shop(c):
    c.place(0, -8, 1.55, items.chest, GOLD_METAL, "B8263C")
    c.place(-72, 46, 0.95, items.pile, props.coin)
    c.place(70, 48, 0.9, items.pile, props.gem)


def scout(c):
    for x, y, turn, *face in ((-62, 10, -16, "live", CLUBS[2], 1), (62, 10, 16, "allstar", CLUBS[6], 2), (0, -2, 0, "golden", CLUBS[8], 4)):
        c.place(x, y, 0.72, card, *face, turn=turn)


def legend(c):
    c.place(-58, 22, 1.25, items.trophy, turn=-8)
    c.place(36, 2, 0.82, card, "legend", CLUBS[4], 5, turn=9)


def club(c):
    for x, y, size, index in ((-72, 18, 0.95, 1), (72, 18, 0.95, 7), (0, -4, 1.5, 0)):
        c.place(x, y, size, crests.crest, CLUBS[index])


def mission(c):
    with c.at(-10, 0, turn=-7):
        c.rect(-60, -78, 120, 160, 10).fill(shaded("A9743F")).rect(-51, -64, 102, 137, 4).fill([WHITE, "D5DEEE"])
        c.rect(-24, -86, 48, 24, 7).fill(shaded("8494AE"))
        for y in (-34, 4, 42):
            c.rect(-40, y - 10, 20, 20, 4).stroke("8494AE", 2.5).line((-8, y), (38, y)).stroke("A9B8D0", 7)
            if y < 40:
                c.line((-37, y - 2), (-30, y + 5), (-17, y - 13)).stroke("1FAE66", 5.5)
    c.place(62, 44, 0.85, items.gift, turn=8)


def scene(c, color, subject, x, size):
    y = c.height * 0.47
    c.box().fill(linear(0, c.height, c.width, 0, dark(color, 0.75), dark(color, 0.25), color))
    c.rays(x, y, c.width * 0.7, alpha(light(color, 0.6), 0.4))
    c.glow(x, y, 170 * size, light(color, 0.6), 0.8)
    c.place(x, y, size, subject)
    for across, down, radius in ((-108, -62, 9), (104, -74, 12), (122, -36, 6)):
        props.sparkle(c, x + across * size, y + down * size, radius * size)


def shade_caption(c):
    c.box().fill([(0.55, alpha(NIGHT, 0)), alpha(NIGHT, 0.8)])
    return c


def tile(color, subject):
    c = Canvas(360, 240, 1)
    scene(c, color, subject, 218, 1)
    return shade_caption(c)


def play():
    c = Canvas(560, 400, 1)
    c.paste(stadium.ballpark(stadium.DUSK), -150, -40, 860, 484)
    c.place(390, 160, 1.55, props.flying_ball, turn=-20)
    return shade_caption(c)


def homer(c):
    c.place(0, 0, 1.25, props.flying_ball, turn=-20)


def banner(c, color, subject, headline, line, font=HEADLINE, size=1):
    scene(c, color, subject, 186, 0.38)
    c.text(headline, 12, 31, 32 * size, font, fit=120, slant=0.18, align=0).stroke(INK, 3).fill([WHITE, light(GOLD, 0.2)])
    c.text(line, 11, 57, 17 * size, font, fit=120, slant=0.18, align=0).fill()
    return c


TILES = {"Shop": ("E08A12", shop), "Scout": ("11A596", scout), "Legend": ("6C35CC", legend),
         "Club": ("C62B4E", club), "Mission": ("2E9E4F", mission)}
# Banners without words, for every language.
BANNERS = {"legend": ("6C35CC", legend), "season": ("1673E0", team), "shop": ("D9531E", shop)}

# The main menu's banners, with words in the order of the languages; those without words get the English ones.
MAIN_BANNERS = {
    "season": ("1673E0", team, ("플레이 볼!", "우승에 도전하세요"), ("Play ball!", "The title is waiting"), ("プレイボール！", "優勝を目指そう"),
               ("開始比賽！", "向冠軍發起挑戰"), ("¡A jugar!", "El título te espera")),
    "homerun": ("E0561E", homer, ("홈런 레이스", "1분 동안 풀스윙!"), ("Home run race", "Swing for the fences!"), ("ホームランレース", "1分間のフルスイング！"),
                ("全壘打競賽", "一分鐘全力揮棒！"), ("Carrera de jonrones", "¡Sácala del parque!")),
    "growth": ("6C35CC", scout, ("선수 육성", "강화하고 훈련하세요"), ("Raise your stars", "Enhance and train them"), ("選手育成", "強化と練習"),
               ("球員培養", "強化與訓練"), ("Mejora tu equipo", "Fortalece y entrena"))}


def field():
    """The diamond from above, behind the cards of a lineup."""
    c = Canvas(560, 250)
    home, side = (280, 226), 112
    c.rect(0, 0, 560, 250).fill(linear(0, 0, 0, 250, "14532F", "1B6B3A"))
    for radius in range(400, 120, -44):
        c.circle(*home, radius - 11).stroke("FFFFFF0C", 22)
    with c.polygon((280, 240), (-40, -20), (600, -20)).inside():
        c.ellipse(280, 168, 150, 108).fill("9A6A3E")
    bases = [home, (280 + side, 136), (280, 74), (280 - side, 136)]
    c.polygon((280, 212), (374, 136), (280, 85), (186, 136)).fill("22793F")
    c.circle(*home, 26).fill("9A6A3E")
    c.ellipse(280, 140, 17, 13).fill("9A6A3E")
    c.line((0, 1), home, (560, 1)).stroke("FFFFFFB0", 1.5)
    for x, y in bases:
        c.regular(x, y, 6, 4).fill(WHITE)
    c.rect(276, 138, 8, 2.5).fill(WHITE)
    c.rect(0, 0, 560, 250).fill(linear(0, 0, 0, 250, alpha(NIGHT, 0.45), alpha(NIGHT, 0.05), alpha(NIGHT, 0.3)))
    return c


def make(out):
    field().save(out, "Texture/Menu/Field")
    play().save(out, "Texture/Menu/Play")
    for name, design in TILES.items():
        tile(*design).save(out, f"Texture/Menu/{name}")
    for club in CLUBS:
        tile(club.color, lambda c: team(c, club)).save(out, f"Texture/Menu/Team_{club.number}")
    atlas = Atlas()
    for name, (color, subject) in BANNERS.items():
        poster = atlas.add(f"banner_{name}", 240, 80)
        scene(poster, color, subject, 120, 0.38)
        poster.save(out, f"Texture/Banner/banner_{name}")
    for name in ("A_EVENTBANNER", "A_SPACIAL_SHOP"):
        atlas.save(out, f"UIBanner/{name}")
    atlas.add("icon_mission_package", 32).glyph("package-variant-closed", 16, 16, 31).fill()
    atlas.save(out, "UIAtlas/A_MissionPackage")
    atlas = Atlas()
    for name, (color, subject, *texts) in MAIN_BANNERS.items():
        for (language, letters), lines in zip_longest(LETTERING.items(), texts, fillvalue=texts[1]):
            banner(atlas.add(f"banner_{name}_{language}", 240, 80), color, subject, *lines, *letters).save(
                out, f"Texture/Banner/banner_{name}_{language}")
    atlas.save(out, "UIBanner/A_MAINBANNER")
