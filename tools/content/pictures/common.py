"""The common atlas: shapes to tint, finished panels and controls, icons."""
from . import badges, flags, growth, icons, match_controls, props, versus, words
from .atlas import Atlas
from .canvas import PLAIN, linear
from .palette import (DANGER, GOLD, GOLD_METAL, GOOD, INK, LINE, MUTED, NIGHT, PRIMARY, RAISED, SURFACE, WHITE, alpha, dark,
                      light, shaded)

CLEAR = "FFFFFF00"


def shapes(atlas):
    atlas.add("fill", 4, border=1).box().fill()
    for suffix, radius in (("_small", 4), ("", 8), ("_large", 14)):
        size = 2 * radius + 4
        atlas.add(f"round{suffix}", size, border=radius + 1).box(radius).fill()
        atlas.add(f"outline{suffix}", size, border=radius + 1).box(radius, 0.75).stroke(WHITE, 1.5)
    atlas.add("round_top", 28, border=13).rect(0, 0, 28, 56, 12).fill()
    atlas.add("round_bottom", 28, border=13).rect(0, -28, 28, 56, 12).fill()
    atlas.add("pill", 26, 24, (12, 0, 12, 0)).box(12).fill()
    atlas.add("pill_outline", 26, 24, (12, 0, 12, 0)).box(12, 0.75).stroke(WHITE, 1.5)
    atlas.add("circle", 64).circle(32, 32, 31.5).fill()
    atlas.add("dot", 12).circle(6, 6, 5.5).fill()
    atlas.add("ring", 64).circle(32, 32, 29.5).stroke(WHITE, 4)
    atlas.alias("CIRCLE_003", "ring")
    atlas.add("slant", 40, 32, (12, 0, 12, 0)).path("M10 0 L40 0 30 32 0 32 Z").fill()
    atlas.add("slant_right", 40, 32, (2, 0, 12, 0)).path("M0 0 L40 0 30 32 0 32 Z").fill()
    atlas.add("slant_left", 40, 32, (12, 0, 2, 0)).path("M10 0 L40 0 40 32 0 32 Z").fill()
    for name, color in (("BG_BLUE", PRIMARY), ("BG_BLACK", INK)):
        atlas.add(name, 20, 16, (8, 0, 8, 0)).box(8).fill(color)
    for name, color in (("blue", PRIMARY), ("gray", MUTED)):
        c = atlas.add(f"img_missionArrow_{name}", 64, 40, (16, 0, 20, 0))
        c.path("M0 0 L48 0 64 20 48 40 0 40 12 20 Z").fill([light(color, 0.1), dark(color, 0.25)])
    atlas.add("diamond", 32).regular(16, 16, 15.5, 4).fill()
    atlas.add("hexagon", 64).regular(32, 32, 31.5, 6).fill()
    atlas.add("triangle_up", 12, 8).path("M6 0.5 L11.5 7.5 0.5 7.5 Z").fill()
    atlas.add("triangle_down", 12, 8).path("M6 7.5 L11.5 0.5 0.5 0.5 Z").fill()
    atlas.add("fade_down", 4, 64).box().fill([WHITE, CLEAR])
    atlas.add("fade_up", 4, 64).box().fill([CLEAR, WHITE])
    atlas.add("fade_right", 64, 4).box().fill(linear(0, 0, 64, 0, WHITE, CLEAR))
    atlas.add("fade_left", 64, 4).box().fill(linear(0, 0, 64, 0, CLEAR, WHITE))
    atlas.add("fade_sides", 64, 4).box().fill(linear(0, 0, 64, 0, CLEAR, WHITE, WHITE, CLEAR))
    atlas.add("glow", 96).glow(48, 48, 48, WHITE)
    atlas.add("rays", 160).rays(80, 80, 80, WHITE)
    props.sparkle(atlas.add("sparkle", 32), 16, 16, 13)
    for name, color in (("shadow", "000000"), ("halo", WHITE)):
        c = atlas.add(name, 64, border=30)
        for step in range(32):
            c.box(28, step / 2).fill(alpha(color, 0.004 + 0.0026 * step))
    c = atlas.add("spinner", 48)
    for step in range(60):
        c.arc(24, 24, 20, step * 5, step * 5 + 5).stroke(alpha(WHITE, (step / 59) ** 2), 5)


def plate(atlas, name, paint, edge, radius=8, size=48, thickness=1):
    c = atlas.add(name, size, border=radius + 2)
    c.box(radius).fill(paint).box(radius, thickness / 2).stroke(edge, thickness)
    return c


def panels(atlas):
    plate(atlas, "panel", ["182746FA", "0F1930FA"], ["47629A", "24365C"], 12, 96)
    plate(atlas, "panel_glass", alpha(NIGHT, 0.72), "FFFFFF24", 10)
    plate(atlas, "panel_raised", ["23355C", RAISED], ["3F588A", "283B63"])
    plate(atlas, "panel_inset", "060B18C8", "FFFFFF12")
    plate(atlas, "panel_gold", ["3A3326", "1B1C2C"], GOLD_METAL, 10, thickness=1.5)
    plate(atlas, "frame", CLEAR, ["6F8DC9", LINE], 12, thickness=2)
    plate(atlas, "frame_selected", alpha(PRIMARY, 0.14), light(PRIMARY), thickness=2.5)
    plate(atlas, "frame_gold", CLEAR, GOLD_METAL, thickness=2.5)
    plate(atlas, "slot", ["142140", "263B68"], ["2D4270", "4A66A0"])
    plate(atlas, "input", "060B18E6", "4A66A0")
    plate(atlas, "tooltip", "0A1226F8", "6F8DC9")
    plate(atlas, "row", alpha(RAISED, 0.94), "FFFFFF0C", 6)
    plate(atlas, "row_alt", "15223FF0", "FFFFFF0C", 6)
    plate(atlas, "row_selected", ["1D4F94", "173B72"], light(PRIMARY, 0.2), 6, thickness=1.5)
    atlas.alias("SLT_001", "row")
    atlas.alias("SLT_002", "row_alt")
    atlas.alias("SLT_003", "row_selected")
    c = atlas.add("header", 160, 48, (13, 13, 13, 3))
    c.rect(0, 0, 160, 96, 12).fill(linear(0, 0, 160, 0, "1B5DB8", "1C3566"))
    c.rect(0, 46, 160, 2).fill(linear(0, 0, 160, 0, light(PRIMARY), alpha(PRIMARY, 0.2)))
    for name, paint, y in (("bar_top", ["0A1226F8", "142342F4"], 47), ("bar_bottom", ["142342F4", "0A1226F8"], 0)):
        atlas.add(name, 16, 48, 2).box().fill(paint).rect(0, y, 16, 1).fill("3F588A")


def buttons(atlas):
    for name, color in (("primary", "1683F5"), ("secondary", "2F4675"), ("gold", "FFB81F"), ("gold_off", "94835C"),
                        ("danger", "E23B52"), ("good", "1FAE66"), ("disabled", "353E52")):
        c = atlas.add(f"button_{name}", 48, border=(10, 10, 10, 12))
        c.box(8).fill(dark(color, 0.45)).rect(0, 0, 48, 45, 8).fill([light(color, 0.16), dark(color, 0.1)])
        c.rect(0.5, 0.5, 47, 44, 7.5).stroke(["FFFFFF66", "FFFFFF0A"])
    plate(atlas, "button_ghost", "FFFFFF10", "FFFFFF48", size=44)
    atlas.add("button_round", 44).circle(22, 22, 21).fill(["2B4170F0", "15223FF0"]).stroke(["6F8DC9", LINE], 1.2)
    plate(atlas, "tab_off", alpha(SURFACE, 0.9), LINE, size=44)
    c = plate(atlas, "tab_on", ["1B5DB8", "1683F5"], light(PRIMARY, 0.2), size=44)
    with c.box(8).inside():
        c.rect(0, 41, 44, 3).fill("BFE3FF")


def controls(atlas):
    atlas.add("check_off", 28).box(7, 1).fill(alpha(NIGHT, 0.8)).stroke("6F8DC9", 2)
    atlas.add("check_on", 28).box(7).fill(shaded(PRIMARY)).path("M7.5 14.5 L12 19 20.5 9.5").stroke(WHITE, 3)
    atlas.add("switch_off", 52, 28).box(14).fill(LINE).circle(14, 14, 11).fill(MUTED)
    atlas.add("switch_on", 52, 28).box(14).fill(PRIMARY).circle(38, 14, 11).fill()
    for name, color in (("CHECK_002", GOOD), ("CHECK_003", "FF9F1C")):
        atlas.add(name, 40).circle(20, 20, 18).fill(shaded(color)).stroke(WHITE, 2.5).path("M11 21 L17 27 29 14").stroke(WHITE, 4.5)
    for name, paint in (("track", "040812D8"), ("fill", shaded(PRIMARY)), ("gold", GOLD_METAL), ("white", [WHITE, "C4C4C4"])):
        atlas.add(f"bar_{name}", 16, 10, (5, 0, 5, 0)).box(5).fill(paint)
    for name, paint in (("GREEN", ["6BFF9B", "22B565"]), ("RED", ["FF8A8A", "E02A45"])):
        atlas.add(f"HOMERUN_GAUGE_{name}", 16, 10, (5, 0, 5, 0)).box(5).fill(paint)
    atlas.add("thumb", 28).circle(14, 15, 13).fill("00000050").circle(14, 14, 12).fill([WHITE, "CBD8EE"]).circle(14, 14, 4.5).fill(PRIMARY)
    atlas.add("scroll_thumb", 6, 6, 2).box(2).fill(alpha(MUTED, 0.7))


def marks(atlas):
    atlas.add("badge", 22, 20, (10, 0, 10, 0)).box(10, 0.75).fill(shaded(DANGER)).stroke(WHITE, 1.5)
    for name, letter in (("badge_new", "N"), ("badge_alert", "!")):
        atlas.add(name, 20).circle(10, 10, 9).fill(shaded(DANGER)).stroke(WHITE, 1.5).text(letter, 10, 10, 12, PLAIN).fill()
    for name, color, sign in (("S_ICON_002", "1FAE66", "M22 41 L35 54 58 27"), ("S_ICON_003", DANGER, "M27 27 L53 53 M53 27 L27 53")):
        atlas.add(name, 80).circle(40, 40, 36).fill(shaded(color)).stroke(WHITE, 4).path(sign).stroke(WHITE, 9)
    atlas.add("star_on", 20).star(10, 10.8, 9).stroke("6B3F05", 1.8).fill(GOLD_METAL)
    atlas.add("star_off", 20).star(10, 10.8, 9).stroke(LINE, 1.8).fill(INK)
    for letter, color in (("SSS", "FF5FA2"), ("SS", "FF8A3D"), ("S", GOLD), ("A", "B07CFF"), ("B", "45A9FF"), ("C", GOOD),
                          ("D", MUTED), ("E", "8391AB"), ("F", "6B7790")):
        c = atlas.add(f"grade_{letter}", 32)
        c.text(letter, 16, 16, 34, fit=24, slant=0.15).stroke(INK, 4).fill([light(color, 0.65), color])
    for color, names in ((PRIMARY, ("ROSTER_A", "BTN_ROSTER_A_3", "BTN_ROSTER_A_1")),
                         (GOOD, ("ROSTER_A_ON", "BTN_ROSTER_A_4", "BTN_ROSTER_A_2")),
                         ("FF8A3D", ("ROSTER_B", "BTN_ROSTER_B_1", "BTN_ROSTER_B"))):
        for name, size in zip(names, ((24, 16), (44, 22), (22, 44))):
            c = atlas.add(name, *size)
            c.box(4).fill(shaded(dark(color, 0.15))).text("B" if "_B" in name else "A", c.width / 2, c.height / 2, 14, PLAIN).fill()


def make(out):
    atlas = Atlas()
    for add in (shapes, panels, buttons, controls, marks, icons.add_to, flags.add_to, badges.add_to,
                match_controls.add_to, versus.add_to, growth.add_to, words.add_to):
        add(atlas)
    atlas.save(out, "UIAtlas/A_Common")
