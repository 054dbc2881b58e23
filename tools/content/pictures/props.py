"""Things that many pictures show. Each is drawn around the origin and fills about 100 units."""
from .canvas import linear, polar, radial
from .palette import GOLD_METAL, WHITE, alpha, dark, light, shaded


def ball(c):
    c.circle(0, 0, 46).fill(radial(-16, -18, 78, WHITE, (0.5, "F1F1F0"), "98A3BC"))
    with c.inside(), c.at(turn=25):
        for x, facing in ((-62, 90), (62, 270)):
            c.circle(x, 0, 42).stroke("D8323F", 2)
            for step in range(-4, 5):
                c.line(polar(x, 0, 38, facing + step * 11 + 3), polar(x, 0, 42, facing + step * 11),
                       polar(x, 0, 46, facing + step * 11 + 3)).stroke("D8323F", 1.8)


def bat(c, color="E5B571"):
    c.path("M-7 -56 Q0 -63 7 -56 C8 -20 3 0 2.6 52 L-2.6 52 C-3 0 -8 -20 -7 -56 Z").fill(color)
    with c.inside():
        c.rect(2, -64, 8, 120).fill("00000030").rect(-4.5, -54, 2, 44, 1).fill("FFFFFF70")
        c.rect(-8, 24, 16, 30).fill("27304A")
    c.rect(-5.5, 51, 11, 5, 2.5).fill(dark(color, 0.15))


def coin(c, metal=GOLD_METAL):
    c.circle(0, 3, 44).fill(dark(metal[2], 0.3)).circle(0, -1, 44).fill(metal)
    c.circle(0, -1, 33).fill([metal[2], metal[1]]).star(0, 1, 25).fill(metal[:2])


def gem(c, color="3CCBFF"):
    c.path("M-26 -36 L26 -36 47 -10 0 44 -47 -10 Z").fill(color).stroke(light(color, 0.6), 2)
    for facet, paint in (("M-26 -36 L0 -36 -20 -10 -47 -10 Z", light(color, 0.45)),
                         ("M0 -36 L20 -10 -20 -10 Z", light(color, 0.8)), ("M0 -36 L26 -36 20 -10 Z", light(color, 0.25)),
                         ("M-47 -10 L-20 -10 0 44 Z", dark(color, 0.15)), ("M47 -10 L20 -10 0 44 Z", dark(color, 0.38))):
        c.path(facet).fill(paint)


def token(c, color, glyph):
    c.regular(0, 0, 44, 6).fill(shaded(color)).stroke([light(color, 0.7), dark(color, 0.2)], 7)
    c.glyph(glyph, 0, 3, 56).fill(dark(color, 0.45)).glyph(glyph, 0, 0, 56).fill()


def sparkle(c, x, y, radius, color=WHITE):
    c.glow(x, y, radius * 1.2, color, 0.7)
    c.star(x, y, radius, 4, 0.2).fill(color)


def flying_ball(c):
    """Its trail reaches 260 units to the left."""
    c.glow(-20, 0, 130, "FF9A3D", 0.8, 0.75)
    for y, half, length, color in ((0, 50, 260, "FF6A2B"), (-26, 16, 220, "FFC53D"), (24, 18, 240, "FFC53D"), (0, 26, 190, "FFF0A0")):
        c.path(f"M0 {y - half} Q{-length / 3} {y - half} {-length} {y} Q{-length / 3} {y + half} 0 {y + half} Z")
        c.fill(linear(0, 0, -length, 0, alpha(color, 0.9), alpha(color, 0)))
    for x, y in ((-90, -58), (-70, 60), (-170, -36)):
        c.ellipse(x, y, 70, 1.2).fill("FFF0A0B0")
    c.glow(0, 0, 95, "FFF0A0")
    ball(c)
    sparkle(c, 28, -34, 20)
