"""What a match is played with: buttons, the stick, the marks over the strike zone, the gauge and the formations."""
import math

from tuning.formations import FORMATIONS, HOMERUN, USUAL

from .canvas import polar
from .palette import DANGER, GOLD, GOOD, NIGHT, PRIMARY, RAISED, WHITE, alpha, dark, light, shaded

ORANGE, GRASS, DIRT = "FF8A3D", "2E7D46", "B98255"
EDGE = alpha(NIGHT, 0.55)


def buttons(atlas):
    for name, color, opacity in (("IN_BTN_1_1", RAISED, 0.88), ("IN_BTN_1_2", PRIMARY, 1), ("pad_go", dark(GOOD, 0.25), 0.95),
                                 ("pad_back", dark(DANGER, 0.2), 0.95)):
        c = atlas.add(name, 112)
        c.circle(56, 56, 55.5).fill(EDGE)
        c.circle(56, 56, 52).fill([alpha(each, opacity) for each in shaded(color)])
        c.circle(56, 56, 51).stroke(alpha(light(color, 0.7), 0.85), 2.5)


def stick(atlas):
    c = atlas.add("stick_ring", 128)
    c.circle(64, 64, 62).fill(alpha(NIGHT, 0.38)).circle(64, 64, 62).stroke(alpha(WHITE, 0.6), 2)
    for degrees in range(0, 360, 45):
        c.regular(*polar(64, 64, 52, degrees), 3 if degrees % 90 else 5, 3, degrees).fill(alpha(WHITE, 0.7))
    c = atlas.add("stick_knob", 52)
    c.circle(26, 26, 25.5).fill(EDGE).circle(26, 26, 23).fill([WHITE, "A9B9D6"]).circle(26, 26, 15).stroke(alpha(NIGHT, 0.18), 2)


def marks(atlas):
    c = atlas.add("zone_frame", 40, border=14)
    c.box(0, 2).stroke(alpha(NIGHT, 0.35), 3).box(0, 2).stroke(alpha(WHITE, 0.7), 1.2)
    for x, y, dx, dy in ((2, 2, 1, 1), (38, 2, -1, 1), (2, 38, 1, -1), (38, 38, -1, -1)):
        c.line((x + 10 * dx, y), (x, y), (x, y + 10 * dy)).stroke(WHITE, 2.6)
    c = atlas.add("aim_cross", 32)
    for paint, width in ((EDGE, 4.5), (WHITE, 2.2)):
        c.circle(16, 16, 9).stroke(paint, width)
        for degrees in range(0, 360, 90):
            c.line(polar(16, 16, 6, degrees), polar(16, 16, 13.5, degrees)).stroke(paint, width)
    c = atlas.add("break_arrow", 18, 12)
    for paint, width in ((EDGE, 5), (WHITE, 2.8)):
        c.line((3, 3), (9, 9), (15, 3)).stroke(paint, width)
    atlas.add("aim_bat", 120, 16).path("M2 4.5 L5 4.5 6 6 40 5.5 Q60 1.5 80 1 L112 1 Q119 1 119 8 Q119 15 112 15 L80 15 "
                                       "Q60 14.5 40 10.5 L6 10 5 11.5 2 11.5 Z").fill()
    atlas.add("thin_ring", 128).circle(64, 64, 60).stroke(WHITE, 6)


def gauge(atlas):
    atlas.add("gauge_band", 200).circle(100, 100, 91).stroke(WHITE, 12)
    atlas.add("gauge_track", 200).circle(100, 100, 91).stroke(WHITE, 17)
    c = atlas.add("gauge_needle", 14, 34)
    c.path("M7 32 L2 6 Q7 -1 12 6 Z").stroke(NIGHT, 2.5).fill(WHITE)
    zones = (("normal", 0, 200, "C9D5EE"), ("best", 200, 262, GOOD), ("power", 262, 312, ORANGE), ("fail", 312, 360, DANGER))
    for name, start, end, _ in zones:
        c = atlas.add(f"guide_{name}", 132)
        c.circle(66, 66, 54).stroke(NIGHT, 16)
        for other, a, b, color in zones:
            inner = [polar(66, 66, 48, degrees) for degrees in range(b, a - 1, -2)]
            c.polygon(*(polar(66, 66, 60, degrees) for degrees in range(a, b + 1, 2)), *inner).fill(alpha(color, 1 if other == name else 0.3))
        c.line((66, 66), polar(66, 66, 62, (start + end) / 2)).stroke(WHITE, 3).circle(66, 66, 6).fill(WHITE)


def formations(atlas):
    def spot(distance, angle):
        """The outfield is drawn closer, and a shift larger, than it is."""
        return polar(24, 45, 4.1 * math.sqrt(max(distance, 0)), angle)

    for group, (name, moves) in FORMATIONS.items():
        if group == HOMERUN:
            continue
        c = atlas.add(f"formation_{name}", 48)
        c.path("M24 47 L1 19 Q24 -15 47 19 Z").fill(GRASS).polygon((24, 45), (13, 32), (24, 21), (35, 32)).fill(DIRT)
        for role, usual in USUAL.items():
            if role not in ("P", "C"):
                distance, angle = (a + 1.8 * (b - a) for a, b in zip(usual, moves.get(role, usual)))
                c.circle(*spot(0.9 * distance, angle), 2.3).stroke(NIGHT, 1.2).fill(GOLD if role in moves else WHITE)


def add_to(atlas):
    for add in (buttons, stick, marks, gauge, formations):
        add(atlas)
    c = atlas.add("minimap_diamond", 100)
    c.polygon((50, 1), (99, 50), (50, 99), (1, 50)).fill(alpha(GRASS, 0.85)).stroke(DIRT, 2)
