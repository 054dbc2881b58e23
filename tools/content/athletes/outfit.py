"""The pictures on the parts. Folds and the shade in hollows are painted in, so the shader needs no shadow map.

Each function for a part gives the pictures of its meshes by material, always in the same sizes.
"""
import random

from pictures import crests, portraits
from pictures.canvas import Canvas
from pictures.palette import INK, WHITE, alpha, dark, light, mix

SHADE, CLOTH, ROAD_GREY, BLACK = "141C3C", "F5F6FA", "C6CCD8", "1A1E2C"


def plain(paint):
    return Canvas(8, 32, 1).box().fill(paint)


def bands(c, *rows):
    for top, height, paint in rows:
        c.rect(0, top, c.width, height).fill(paint)
    return c


def fold(c, x0, y0, x1, y1, sag=1.5, strength=.13):
    """A crease: dark where the cloth sinks in, and light where it bulges beside that."""
    middle = (x0 + x1) / 2, (y0 + y1) / 2
    for width in 1, 2.2:
        c.path(f"M{x0} {y0} Q{middle[0]} {middle[1] + sag} {x1} {y1} Q{middle[0] + width / 2} {middle[1] + sag + width} {x0} {y0}")
        c.fill(alpha(SHADE, strength / width))
    c.path(f"M{x0} {y0} Q{middle[0]} {middle[1] + sag} {x1} {y1} Q{middle[0] - .5} {middle[1] + sag - 1.4} {x0} {y0}").fill(alpha(WHITE, strength))


def cloth(width, height, scale, color, stripe):
    c = Canvas(width, height, scale).box().fill(color)
    for x in range(0, width + 1, 4) if stripe else ():
        c.line((x, 0), (x, height)).stroke(alpha(stripe, .42), .28)
    return c


def face_picture(face, has_hair=True):
    """The picture on a face. It has the units of the portraits on the cards, and the same eyes, brows, mouth and beard."""
    c = Canvas(320, 145, 1.6).box().fill(face.skin)
    shade = portraits.shade_of(face.skin)
    with c.at(160, -46):
        c.rect(-160, 90, 320, 42).fill([alpha(shade, .75), alpha(shade, 0)])
        for _ in c.both_sides():
            c.glow(21, 114, 24, shade, .45, .6)
            c.glow(32, 140, 22, "E0584A", .16)
            if face.beard in ("full", "stubble"):
                c.path("M0 147 Q14 145 22 152 Q40 158 56 140 L62 116 72 116 Q76 160 110 195 L0 195 Z")
                c.fill(alpha(face.hair, .95 if face.beard == "full" else .26))
            c.path(f"M-1 40 L-1 84 46 86 Q58 100 59 128 L68 128 71 108 Q92 104 98 134 Q120 {168 if face.long_hair else 152} 161 160 L161 40 Z")
            c.fill(face.hair if has_hair else alpha(shade, .35))
        if face.beard == "full":
            c.ellipse(0, 163, 16, 7).fill(face.skin)
        elif face.beard != "stubble":
            portraits.beard(c, face)
        portraits.features(c, face._replace(smile=min(face.smile, 1) * .4, extra=face.extra == "paint" and "paint"))
    return c


def tanned(skin):
    """Darkens the lighter tones of the portraits, which would look pale in the sun."""
    return mix(skin, "B06A48", .24)


def face(looks, has_hair=True):
    looks = looks._replace(skin=tanned(looks.skin))
    shade = portraits.shade_of(looks.skin)
    long_hair = hair("long", looks.hair, light(looks.hair, .06), (light(looks.hair, .3), light(looks.hair, .18), dark(looks.hair, .5)))
    return {"face": face_picture(looks, has_hair), "skin": plain(looks.skin), "neck": plain([shade, mix(shade, looks.skin, .5), looks.skin]),
            "arm": plain([(0, shade), (.3, looks.skin), (1, looks.skin)])} | (long_hair if looks.long_hair else {})


def own_face(tone, beard):
    """The face of a user-created player, without hair, which is a part of its own."""
    looks = portraits.Face(portraits.SKINS[tone], portraits.HAIRS[(3, 2, 0, 1, 0, 0)[tone]], 36, 188, (9, 11, 10, 9, 12, 10)[tone],
                           (1, 4, 2, 0, 3, 2)[tone], beard, (1, 0, 1, 0, 1, 0)[tone], None, False, 0)
    return face(looks, has_hair=False)


def hair(style, roots="F4F4F4", tips="C8C8C8", strands=("FFFFFF", "707070", "909090")):
    """Strands or curls of hair, in greys that the game colours."""
    c = Canvas(64, 32, 4).box().fill([roots, tips])
    dice = random.Random(style)
    for _ in range(900 if style == "curly" else 150):
        x, y, length = dice.uniform(-2, 66), dice.uniform(-4, 30), dice.uniform(5, 14)
        paint = alpha(dice.choice(strands), .45)
        if style == "curly":
            c.circle(x, y, dice.uniform(.4, .9)).stroke(paint, .4)
        else:
            c.path(f"M{x} {y} Q{x + 1} {y + length / 2} {x + dice.uniform(-1, 1)} {y + length}").stroke(paint, .5)
    return {"hair": c}


def hand(skin):
    return {"skin": plain(tanned(skin))}


def shirt(color, trim, stripe, inside):
    """The picture on a shirt, in centimetres: the middle of the chest is at x = 28, that of the back at 84."""
    c = cloth(112, 52, 640 / 112, color, stripe)
    for x in 0, 56, 112:
        c.glow(x, 22, 15, SHADE, .4, 1.7)
    for x in range(2, 112, 7):
        fold(c, x, 51, x + (x * 7 % 9 - 4), 39 + x * 5 % 7, strength=.2)
    for side in 0, 56, 112:
        # Folds that are pulled from the armpits across the chest and the back.
        for turn in -1, 1:
            for drop, reach in (15, 17), (19, 14), (24, 10), (31, 13):
                fold(c, side + 3 * turn, drop, side + (3 + reach) * turn, drop + 6 - reach * .2, 1.2, .15)
    bands(c, (43, 9, [alpha(SHADE, 0), alpha(SHADE, .3)]), (0, 1.5, trim))
    c.path("M17 0 Q22 5 28 9 Q34 5 39 0 Z").fill(inside)
    return c


def sleeve(color, trim, stripe, accent):
    c = bands(cloth(48, 29, 4, color, stripe), (25.5, 3.5, trim), (24.4, .7, accent))
    c.glow(36, 17, 13, SHADE, .35)
    return c


def shows_on_white(color):
    return sum(bytes.fromhex(color)) < 620


def pinstripe(club, home):
    return club.color if home and club.number % 2 else None


def jersey(club, home):
    color, trim = (CLOTH, club.color) if home else (club.color, WHITE)
    c = shirt(color, trim, pinstripe(club, home), dark(club.color, .55))
    with c.at(28):
        for _ in c.both_sides():
            c.path("M13 0 Q7 6 1.3 10.5 L1.3 52").stroke(trim, .7)
        for y in range(13, 50, 7):
            c.circle(0, y, .45).fill(trim)
        outline = club.accent if home and shows_on_white(club.accent) else INK
        c.text(club.name if home else club.city, 0, 20.5, 11.5, fit=27, slant=.18).stroke(outline, 1.1).fill(trim)
    return {"jersey": c, "sleeve": sleeve(color, trim, pinstripe(club, home), club.accent)}


def undershirt(club):
    return {"undershirt": plain(dark(club.color, .5))}


def trousers(color, trim, stripe):
    """The picture on a trouser leg, in centimetres from the belt: its front is at x = 28, its outside at 14."""
    c = cloth(56, 97, 256 / 56, color, stripe)
    c.glow(42, 24, 16, SHADE, .35, 1.8)
    c.line((14, 0), (14, 97)).stroke(trim, 1.3)
    for y in 49, 54, 59:
        for x in 0, 56:
            fold(c, x - 13, y - 2, x + 13, y - 1, 2, .2)
    for y in 15, 20, 28, 37, 63, 70, 78, 86, 91:
        fold(c, 17 + y % 5, y - 3, 39 - y % 7, y + 2, strength=.17)
        fold(c, 43 + y % 4, y + 1, 55, y - 3, strength=.15)
    return bands(c, (0, 7, [alpha(SHADE, .25), alpha(SHADE, 0)]), (88, 9, [alpha(SHADE, 0), alpha(SHADE, .3)]))


def belt(color, loops):
    c = Canvas(64, 4, 4).box().fill(color).rect(30.5, .5, 3, 3, .5).stroke("D8DDE6", .6)
    for x in 4, 14, 26, 38, 50, 60:
        c.rect(x - .5, 0, 1, 4).fill(loops)
    return c


def shoes(color, flash, sole="EEF0F5"):
    c = bands(Canvas(31, 13, 4).box().fill(color), (11.2, 1.8, sole))
    return {"shoe": c.path("M4 9.5 Q12 10 19 7.5 Q12 8 8 4.5 Z").fill(flash)}


def pants(club, home):
    color = CLOTH if home else ROAD_GREY
    sock = bands(Canvas(4, 33, 2).box().fill(dark(club.color, .15)), (8, 1.6, club.accent), (11, 1.6, WHITE), (14, 1.6, club.accent))
    return {"pants": trousers(color, club.color, pinstripe(club, home)), "belt": belt(dark(club.color, .55), color),
            "sock": sock} | shoes(BLACK, light(club.color, .15))


def headwear(club, color, height, badge_y):
    c = Canvas(64, height, 6).box().fill(color)
    c.place(32, badge_y, (.075, .068), crests.mascot, club)
    return c


def cap(club):
    c = headwear(club, club.color, 11, 6.2)
    for x in 0, 10.7, 21.3, 42.7, 53.3:
        c.line((x, 0), (x, 11)).stroke("00000030", .25)
    return {"cap": c, "brim": plain(dark(club.color, .3))}


def helmet(club):
    c = headwear(club, dark(club.color, .2), 24, 6.8).ellipse(16, 18.5, 1.2, 1.4).fill(INK).ellipse(48, 18.5, 1.2, 1.4).fill(INK)
    return {"helmet": c, "brim": plain(dark(club.color, .3))}


def mask():
    return {"steel": plain("C9D0DC"), "padding": plain("B07A42"), "strap": plain(BLACK)}


def catchers_gear(club):
    pads = Canvas(32, 32, 5).box().fill(dark(club.color, .75))
    for y in range(1, 30, 6):
        for x, width in (1, 8), (10, 12), (23, 8):
            pads.rect(x, y, width, 5.2, 1.5).fill([club.color, dark(club.color, .35)])
    pads.rect(0, 0, 32, 1.2).fill(club.accent)
    guard = bands(Canvas(16, 52, 2).box().fill(club.color), (4, 1.5, INK), (14, 2, INK), (19, 1, club.accent), (46, 1.5, INK))
    guard.path("M4 22 L4 46 M12 22 L12 46").stroke(dark(club.color, .55), .8)
    return {"pads": pads, "guard": guard, "helmet": plain(dark(club.color, .25)), "brim": plain(dark(club.color, .4))} | mask()


def glove(leather, lace):
    pocket = Canvas(32, 32, 2).box().fill(dark(leather, .1))
    pocket.glow(14, 18, 16, "2A1206", .85)
    for x in range(17, 32, 4):
        pocket.line((x, 20), (x, 31)).stroke(lace, .8)
    cushion = Canvas(48, 32, 3).box().fill([(0, dark(leather, .25)), (.5, leather), (.7, leather), (1, dark(leather, .7))])
    for x in range(1, 48, 2):
        cushion.line((x - .4, 13.5), (x + .4, 17)).stroke(lace, .5)
    return {"cushion": cushion, "pocket": pocket,
            "leather": Canvas(16, 32, 4).box().fill([dark(leather, .25), leather]).line((0, 24), (16, 24)).stroke(lace, .9)}


def batting_glove(color, band):
    return {"grip": bands(Canvas(8, 32, 2).box().fill(color), (0, 4, band), (8, 2, band))}


def bat(barrel, handle):
    return {"bat": Canvas(4, 64, 2).box().fill([(0, light(barrel, .12)), (.52, barrel), (.53, WHITE), (.55, handle), (1, handle)])}


def accessories(color):
    return {"plate": bands(plain(color), (3, 2, "5B6478"), (26, 2, "5B6478")), "chain": plain(color),
            "lens": plain([(0, BLACK), (.2, BLACK), (.22, dark(color, .5)), (1, color)])}


def umpire(looks, color):
    c = shirt(color, BLACK, None, BLACK).path("M28 9 L28 20").stroke(dark(color, .4), 1.6).circle(37, 17, 2.2).fill(WHITE).stroke("C62B3E", .6)
    hat = Canvas(64, 11, 4).box().fill("1B2238").circle(32, 6.5, 1.7).stroke(WHITE, .5)
    return {"jersey": c, "sleeve": sleeve(color, BLACK, None, WHITE), "pants": trousers("747C8C", "666E7E", None), "belt": belt(BLACK, "747C8C"),
            "cap": hat, "brim": plain("141A2C")} | shoes(BLACK, BLACK, "30364A") | face(looks) | mask()


def lettering(text, width, height, fit, edge):
    """Draws the letters in red and their outline in green; the game gives them their colours."""
    c = Canvas(width, height, 1).text(text, width / 2, height / 2, height * 1.2, fit=fit)
    return c.stroke("00FF00", edge).fill("FF0000")


def plasma():
    c = Canvas(64, 64, 1).box().fill("000000")
    for x in range(-64, 65, 32):
        for width, paint in (9, "FFFFFF40"), (3, WHITE):
            c.path(f"M{x - 16} 80 Q{x + 40} 56 {x + 32} 32 Q{x + 24} 8 {x + 80} -16").stroke(paint, width)
    return c
