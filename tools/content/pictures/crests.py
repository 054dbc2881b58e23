"""The clubs' mascots and crests, each around the origin and 100 units wide."""
from clubs import ALL_STARS, CLUBS, Club

from . import props
from .atlas import Atlas
from .canvas import Canvas, linear, stamp
from .palette import GOLD, INK, WHITE, alpha, dark, light, mix

LEAGUE = Club(0, "QSL", "", "League", "1B4FA8", GOLD)


def anchor(c, club):
    for paint, width in ((INK, 15), (club.accent, 8)):
        c.circle(0, -33, 8).stroke(paint, width - 2).path("M0 -24 L0 38 M-19 -13 L19 -13 M-33 12 Q-28 36 0 39 Q28 36 33 12").stroke(paint, width)
        for _ in c.both_sides():
            c.path("M36 1 L41 19 24 14 Z").fill(paint).stroke(paint, width - 6)


def fox(c, club):
    head = "M0 -20 L14 -22 37 -45 39 -8 47 8 24 24 7 43 0 45 Z"
    for _ in c.both_sides():
        c.path(head).stroke(INK, 7)
    for side in c.both_sides():
        c.path(head).fill(light(club.color, 0.12) if side < 0 else club.color)
        c.path("M21 -19 L33 -33 33 -12 Z").fill(INK).path("M47 8 L24 24 7 43 0 45 0 36 7 30 12 11 28 4 Z").fill(club.accent)
        c.path("M9 6 L27 -5 22 6 Z").fill(INK).path("M0 33 L8 32 5 41 0 43 Z").fill(INK)


def owl(c, club):
    head = "M0 -26 Q22 -28 41 -43 Q42 -28 36 -20 C52 10 30 36 0 45 Z"
    for _ in c.both_sides():
        c.path(head).stroke(INK, 7)
    for side in c.both_sides():
        c.path(head).fill("A9743F" if side < 0 else "91602F").circle(18, 2, 19).fill(club.accent)
        c.circle(18, 2, 11).fill(GOLD).stroke(INK, 2).circle(17, 2, 5.5).fill(INK)
        c.path("M0 4 Q12 -18 42 -25 Q30 -8 0 8 Z").fill(INK).path("M0 8 L7 15 0 31 Z").fill("F59A23").stroke(INK, 1.5)


def hammers(c, club):
    for _ in c.both_sides():
        with c.at(0, 6, turn=40):
            c.rect(-4.5, -34, 9, 82, 3).stroke(INK, 6).fill(club.accent)
            c.rect(-18, -46, 36, 21, 3).stroke(INK, 6).fill([WHITE, "9FB0C8"]).rect(9, -46, 3, 21).fill("5B6B7F")


def comet(c, club):
    c.path("M-30 2 Q-12 -22 12 -40 L6 -22 46 -45 25 -8 42 -13 Q22 14 0 32 Z").stroke(INK, 6).fill(linear(-20, 20, 40, -40, "FFF3B8", "FFC53D", "FF6A2B"))
    c.circle(-15, 17, 24).fill(INK).place(-15, 17, 0.46, props.ball)


def glacier(c, club):
    c.path("M-46 30 L-27 -12 -18 -2 2 -43 19 -8 27 -18 46 30 0 42 Z").stroke(INK, 7).fill()
    for facet in ("M2 -43 L19 -8 12 8 22 36 0 42 -4 10 6 -8 Z", "M27 -18 L46 30 32 33 25 8 Z", "M-27 -12 L-18 -2 -24 12 -17 37 -32 33 Z"):
        c.path(facet).fill([light(club.color, 0.55), dark(club.color, 0.1)])


def scorpion(c, club):
    for paint, extra in ((INK, 6), (club.accent, 0)):
        for _ in c.both_sides():
            for y in (-4, 4, 12):
                c.line((6, y), (22, y - 9), (33, y - 6)).stroke(paint, 3 + extra)
            c.path("M6 18 L24 18 27 24").stroke(paint, 6 + extra)
            c.path("M26 20 C44 22 40 42 22 47 L27 35 14 39 Q13 24 26 20 Z").fill(paint).stroke(paint, extra)
        c.ellipse(0, 9, 11, 18).fill(paint).stroke(paint, extra)
        for x, y, radius in ((-2, -12, 7.5), (-7, -23, 7), (-6, -34, 6.5), (3, -41, 6), (14, -40, 6)):
            c.circle(x, y, radius + extra / 2).fill(paint)
        c.path("M17 -45 Q30 -36 20 -22 Q20 -32 12 -35 Z").fill(paint).stroke(paint, extra)
    c.path("M-8 2 L8 2 M-9 9 L9 9").stroke(INK, 1.5).circle(-4, 19, 2).fill(INK).circle(4, 19, 2).fill(INK)


def kraken(c, club):
    for paint, extra in ((INK, 6), (club.accent, 0)):
        for _ in c.both_sides():
            for arm in ("M14 6 C34 22 50 2 39 -10", "M10 12 C18 36 42 38 40 24", "M4 14 C2 34 8 46 18 42"):
                c.path(arm).stroke(paint, 7.5 + extra)
        c.path("M-17 14 C-18 -2 -27 -6 -25 -22 C-22 -52 22 -52 25 -22 C27 -6 18 -2 17 14 Z").fill(paint).stroke(paint, extra)
    for _ in c.both_sides():
        c.path("M3 3 L18 -9 Q17 6 3 3 Z").fill(INK)
    c.circle(-10, -30, 4).fill("FFFFFFB0").circle(-16, -21, 2.3).fill("FFFFFFB0")


def bolt(c, club):
    c.path("M-4 -46 L28 -46 10 -14 32 -14 -18 48 -6 6 -28 6 Z").stroke(INK, 7).fill([light(club.accent, 0.6), club.accent, "F5A81C"])


def turtle(c, club):
    skin = "CFF5D8"
    for _ in c.both_sides():
        c.path("M16 -20 Q44 -30 47 4 Q34 -8 20 -4 Z M12 26 Q30 26 28 44 Q16 42 8 32 Z").stroke(INK, 6).fill(skin)
    c.ellipse(0, -33, 10, 13).stroke(INK, 6).fill(skin).circle(-5, -37, 2).fill(INK).circle(5, -37, 2).fill(INK)
    c.ellipse(0, 6, 25, 30).stroke(INK, 6).fill([light(club.accent), club.accent])
    c.regular(0, 6, 13, 6).stroke(INK, 2.2).path("M0 -7 L0 -24 M0 19 L0 36 M11 0 L22 -9 M-11 0 L-22 -9 M11 12 L22 21 M-11 12 L-22 21").stroke(INK, 2.2)


def league_star(c, club):
    c.star(0, 3, 48).stroke(INK, 6).fill([light(GOLD, 0.6), GOLD]).circle(0, 3, 19).fill(INK).place(0, 3, 0.37, props.ball)


SHIELD = "M0 -47 Q20 -39 39 -41 C43 6 32 32 0 47 C-32 32 -43 6 -39 -41 Q-20 -39 0 -47 Z"
ROUNDEL = "M0 -45 C25 -45 45 -25 45 0 C45 25 25 45 0 45 C-25 45 -45 25 -45 0 C-45 -25 -25 -45 0 -45 Z"
PLATE = "M-39 -43 L39 -43 39 14 0 47 -39 14 Z"
HEXAGON = "M0 -47 L41 -24 41 24 0 47 -41 24 -41 -24 Z"
DESIGNS = {
    "HAR": (anchor, ROUNDEL), "EMB": (fox, SHIELD), "PIN": (owl, HEXAGON), "IRO": (hammers, PLATE), "SOL": (comet, ROUNDEL),
    "NOR": (glacier, HEXAGON), "RED": (scorpion, SHIELD), "VIO": (kraken, ROUNDEL), "THU": (bolt, PLATE),
    "COR": (turtle, SHIELD), "QSL": (league_star, PLATE), "SRA": (league_star, SHIELD), "SSA": (league_star, HEXAGON),
}


def mascot(c, club):
    DESIGNS[club.code][0](c, club)


def field(c, club):
    outline = DESIGNS[club.code][1]
    rim, ground = (club.color, club.accent) if club.code == "SOL" else (club.accent, club.color)
    c.path(outline).stroke(INK, 5).fill([light(rim, 0.4), rim, dark(rim, 0.2)])
    with c.at(scale=0.89):
        with c.path(outline).stroke(INK, 2.5).fill([ground, dark(ground, 0.45)]).inside():
            c.rays(0, -4, 70, alpha(WHITE, 0.3), 12)


def symbol(c, club):
    field(c, club)
    c.place(0, -2, 0.68, mascot, club)


def crest(c, club):
    field(c, club)
    c.place(0, -10, 0.6, mascot, club)
    for _ in c.both_sides():
        c.path("M36 23 L49 23 45 30 49 38 36 38 Z").fill(mix(club.color, INK, 0.3)).stroke(INK, 1.5)
    c.rect(-41, 18, 82, 17, 2).fill([WHITE, "D5DEEE"]).stroke(INK, 2).text(club.name, 0, 26.5, 17, fit=72, slant=0.12).fill(dark(club.color, 0.55))


def make(out):
    large, small = Atlas(), Atlas()
    for club in [*CLUBS, *ALL_STARS, LEAGUE]:
        stamp(large.add(club.code, 64), symbol, club)
        stamp(small.add(club.code, 32), symbol, club)
        stamp(Canvas(128, 128), crest, club).save(out, f"Texture/Emblem/{club.code}")
    for path, name, color in (("EL_256x256", "Sunrise", "C62B3E"), ("WL_256x256", "Sunset", "1F4FAF")):
        stamp(Canvas(128, 128), crest, LEAGUE._replace(name=name, color=color)).save(out, f"Texture/Emblem/{path}")
    large.save(out, "UIAtlas/A_TeamSymbol_64")
    small.save(out, "UIAtlas/A_TeamSymbol")
