"""The ballpark seen from above home plate, and the backgrounds made of it. The field is measured in metres."""
import functools
import math
import random
from collections import namedtuple

from clubs import CLUBS
from PIL import Image, ImageFilter

from . import crests, props
from .canvas import Canvas, linear, radial
from .palette import GOLD, NIGHT, PRIMARY, WHITE, alpha, dark, light, mix

WIDTH, HEIGHT = 1280, 720
HORIZON, FOCAL, EYE_HEIGHT, EYE_BACK = 372, 720, 10, 25
LAMP = "DDEEFF"

Sky = namedtuple("Sky", "top middle low horizon")
DUSK = Sky("0A1440", "27358C", "B5548F", "FFAE6B")
MIDNIGHT = Sky("040A20", "0B1F55", "1B4A9A", "4C8FD9")


def seen(x, z, height=0):
    nearness = FOCAL / (z + EYE_BACK)
    return WIDTH / 2 + x * nearness, HORIZON + (EYE_HEIGHT - height) * nearness


def wall_point(share):
    """The wall from behind third base (-1) over centre field (0) to behind first base (1)."""
    side, share = math.copysign(1, share), abs(share)
    if share <= 0.6:
        angle = math.radians(share / 0.6 * 47)
        reach = 116 - 20 * (share / 0.6) ** 2
        return side * reach * math.sin(angle), reach * math.cos(angle)
    along = (share - 0.6) / 0.4
    return side * (70.2 - 42 * along ** 1.3), 65.5 - 62 * along


def stand(share, back, height):
    x, z = wall_point(share)
    away = 1 + back / math.hypot(x, z - 30)
    return seen(x * away, 30 + (z - 30) * away, height)


def ring(back, height, start=-0.9, end=0.9, steps=90):
    return [stand(start + (end - start) * i / steps, back, height) for i in range(steps + 1)]


def band(c, near, far, *span):
    return c.polygon(*ring(*near, *span), *reversed(ring(*far, *span)))


def sky(c, colors, dice):
    c.box().fill(linear(0, 0, 0, 330, colors.top, (0.42, colors.middle), (0.78, colors.low), colors.horizon))
    for _ in range(130):
        y = dice.uniform(0, 170)
        c.circle(dice.uniform(0, WIDTH), y, dice.uniform(0.4, 1.1)).fill(alpha(WHITE, 0.8 - y / 230))
    for _ in range(36):
        y = dice.uniform(90, 270)
        c.glow(dice.uniform(0, WIDTH), y, dice.uniform(120, 280), mix(colors.low, colors.horizon, y / 270), 0.5, 0.07)
    for x in range(250, 1030, 19):
        top, width = dice.uniform(215, 280), dice.uniform(16, 30)
        c.rect(x, top, width, 130).fill(mix(colors.middle, NIGHT, dice.uniform(0.25, 0.55)))
        for _ in range(14):
            c.rect(x + 2 + 4 * dice.randrange(int(width / 4) - 1), top + 4 + 5 * dice.randrange(14), 1.6, 2).fill("FFD98AA0")


def crowd(c, near, far, rows, dice):
    band(c, near, far).fill("111A38")
    shirts = ["C9D5F0", "8FA3D0", "2B62C8", "2B62C8", "1B3570", "B8374C", "D9A540", "44527E", "44527E", "27335C"]
    for row in range(rows, 0, -1):
        back, height = (a + (b - a) * (row - 0.6) / rows for a, b in zip(near, far))
        tones = [dark(shirt, 0.1 + 0.45 * height / far[1]) for shirt in shirts]
        for seat in range(-400, 400):
            share = (seat + dice.random()) / 460
            x, y = stand(share, back, height + dice.uniform(-0.15, 0.15))
            if seat % 32 > 1 and -5 < x < WIDTH + 5:
                c.circle(x, y, 0.3 * FOCAL / (wall_point(share)[1] + back / 2 + EYE_BACK)).fill(dice.choice(tones))


def stands(c, dice):
    crowd(c, (20, 15), (34, 26), 12, dice)
    band(c, (34, 26), (30, 29)).fill("0A1026")
    c.line(*ring(30, 29)).stroke("6F8DC9", 1.5)
    crowd(c, (1, 3), (21, 12.5), 14, dice)
    band(c, (20, 12.5), (20, 15)).fill("081026")
    for index in range(-11, 11):
        band(c, (20, 13.2), (20, 14.4), index * 0.08, index * 0.08 + 0.074, 4).fill(["2E9BFF", "7FD0FF", "2E9BFF", GOLD][index % 4])
    for _ in range(26):
        back = dice.uniform(2, 32)
        c.glow(*stand(dice.uniform(-0.7, 0.7), back, 3 + back * 0.6), dice.uniform(4, 9), WHITE)
    band(c, (0, 0), (0, 3.4), -1, 1).fill("0D2F5E")
    for index, club in enumerate(CLUBS):
        share = (index - 4.5) * 0.125
        band(c, (0, 0.5), (0, 2.9), share - 0.04, share + 0.04, 4).fill(dark(club.color, 0.2))
        c.text(club.name, *stand(share, 0, 1.7), 11 + 9 * share * share, fit=50).fill("FFFFFFD0")
    c.line(*ring(0, 3.4, -1, 1)).stroke("F2C94C", 1.3)
    for share in (-0.575, 0.575):
        c.line(stand(share, 0, 0), stand(share, 0, 22)).stroke("F2C94C", 2)


def scoreboard(c):
    c.rect(590, 290, 8, 30).fill("0A1026").rect(682, 290, 8, 30).fill("0A1026")
    c.glow(640, 265, 170, PRIMARY, 0.5, 0.6)
    c.rect(556, 228, 168, 74, 4).fill("060B1C").stroke("44608F", 2).rect(562, 234, 156, 44).fill(["1B6FE0", "0F327C"])
    c.text("VS", 640, 256, 26, slant=0.2).fill()
    for x, club in ((592, CLUBS[0]), (688, CLUBS[1])):
        c.place(x, 256, 0.38, crests.symbol, club)
    for index in range(24):
        c.rect(566 + index % 12 * 12.6, 283 + index // 12 * 8, 8, 5).fill(alpha(GOLD, 0.85 if index % 12 < 8 else 0.2))


def patch(c, x, z, radius, height=0):
    return c.polygon(*(seen(x + radius * math.sin(i * math.pi / 30), z + radius * math.cos(i * math.pi / 30), height) for i in range(60)))


def ground(c, *points):
    return c.polygon(*(seen(*point) for point in points))


def on_diamond(first, third):
    """A place given by its distances along the two foul lines."""
    return (first - third) * math.sqrt(0.5), (first + third) * math.sqrt(0.5)


def square(c, low, high):
    return ground(c, on_diamond(low, low), on_diamond(high, low), on_diamond(high, high), on_diamond(low, high))


def lawn(c):
    with c.fill(linear(0, 410, 0, HEIGHT, "45A84E", "2A8A40", "17602F")).inside():
        for start in range(-14, 126, 9):
            corners = [(start, -12), (start + 4.5, -12), (start + 4.5, 130), (start, 130)]
            ground(c, *(on_diamond(a, b) for a, b in corners)).fill("FFFFFF10")
            ground(c, *(on_diamond(b, a) for a, b in corners)).fill("00200018")


def field(c):
    clay = linear(0, 440, 0, HEIGHT, "D69A62", "B06C3E")
    edge = ring(0, 0, -1, 1)
    c.polygon(*edge, (WIDTH + 100, HEIGHT), (-100, HEIGHT))
    lawn(c)
    c.line(*edge).stroke("A8703F", 6)
    with square(c, -1.2, 90).inside():
        patch(c, 0, 18.4, 29).fill(clay)
    square(c, 1.3, 25.8)
    lawn(c)
    for x, z, radius in ((0, 0, 4.2), (0, 18.4, 2.9), (19.4, 19.4, 3), (-19.4, 19.4, 3), (0, 38.8, 3.4)):
        patch(c, x, z, radius).fill(clay)
    patch(c, 0, 18.4, 1.8, 0.2).fill("DCA46E")
    for side in (-1, 1):
        ground(c, (side * 1.4, 1.3), (side * 68, 67.8), (side * 68, 68.2), (side * 1.4, 1.5)).fill("FFFFFFE0")
        ground(c, (side * 0.45, -0.9), (side * 1.6, -0.9), (side * 1.6, 1), (side * 0.45, 1)).stroke("FFFFFFC0", 1.6)
        patch(c, side * 12, -1, 1.2).fill(clay).stroke("FFFFFF80", 1.2)
    for x, z in ((19, 19.4), (0, 38.6), (-19, 19.4)):
        ground(c, (x - 0.6, z), (x, z + 0.7), (x + 0.6, z), (x, z - 0.7)).fill()
    ground(c, (-0.3, 0.4), (0.3, 0.4), (0.3, 0), (0, -0.35), (-0.3, 0)).fill()
    c.line(seen(-0.35, 18.4, 0.25), seen(0.35, 18.4, 0.25)).stroke(WHITE, 2)
    c.glow(640, 490, 640, "F4FFD0", 0.3, 0.22)


def beam(c, x, y, to_x, to_y, spread, color, strength):
    for step in range(1, 9):
        c.polygon((x, y), (to_x - spread * step / 8, to_y), (to_x + spread * step / 8, to_y))
        c.fill(radial(x, y, to_y - y, alpha(color, strength / 8), alpha(color, 0)))


def floodlight(c, share):
    x, y = stand(share, 34, 46)
    foot = stand(share, 32, 29)[1]
    size = (foot - y) / 80
    beam(c, x, y, 640 + (x - 640) * 0.35, 640, 300, LAMP, 0.3)
    with c.at(x, y, size):
        c.path("M-3 0 L-7 80 M3 0 L7 80 M-3 16 L4 30 -5 46 6 62 -7 80").stroke("101A36", 2.2)
        with c.at(turn=-share * 16):
            c.rect(-33, -17, 66, 34, 3).fill("1A2747")
            c.glow(0, 0, 190, "8FC0FF", 0.6)
            c.glow(0, 0, 80, WHITE, 0.9)
            for lamp in range(18):
                c.circle(-26 + lamp % 6 * 10.4, -10 + lamp // 6 * 10, 4).fill()
        c.glow(0, 0, 230, LAMP, 0.8, 0.035)


def vignette(c, strength):
    with c.at(WIDTH / 2, HEIGHT / 2, (1, 0.62)):
        c.circle(0, 0, 900).fill(radial(0, 0, 860, (0.45, alpha(NIGHT, 0)), alpha(NIGHT, strength)))


@functools.cache
def ballpark(colors):
    c, dice = Canvas(WIDTH, HEIGHT, 1), random.Random(9)
    sky(c, colors, dice)
    field(c)
    stands(c, dice)
    scoreboard(c)
    c.glow(640, 385, 760, "9CC4FF", 0.25, 0.13)
    vignette(c, 0.75)
    for share in (-0.47, -0.24, 0.24, 0.47):
        floodlight(c, share)
    return c


def blurred(sharp, radius):
    c = Canvas(WIDTH, HEIGHT, 1)
    image = Image.frombytes("RGBA", (WIDTH, HEIGHT), bytes(sharp.surface.get_data()))
    c.surface.get_data()[:] = image.filter(ImageFilter.GaussianBlur(radius)).tobytes()
    c.surface.mark_dirty()
    return c


def calm():
    c = blurred(ballpark(MIDNIGHT), 9)
    c.box().fill(["0E2358A8", "0B1A44D8", "08112CF4"])
    for x, width in ((140, 130), (300, 24), (1240, 200), (1480, 40)):
        c.polygon((x, 0), (x + width, 0), (x + width - 300, HEIGHT), (x - 300, HEIGHT)).fill(["4C9BFF12", "4C9BFF04"])
    return c


def stage():
    c, dice = Canvas(WIDTH, HEIGHT, 1), random.Random(3)
    c.box().fill([NIGHT, "101F52", (0.74, "16307A"), (0.76, "0C1A46"), NIGHT])
    c.glow(640, 340, 560, PRIMARY, 0.55)
    for x in (60, 380, 900, 1220):
        beam(c, x, -30, 640 + (x - 640) * 0.12, 800, 230, LAMP, 0.5)
    c = blurred(c, 7)
    c.glow(640, 600, 520, light(PRIMARY, 0.5), 0.8, 0.17)
    for _ in range(70):
        c.glow(dice.uniform(0, WIDTH), dice.uniform(0, 560), dice.uniform(3, 13), dice.choice([GOLD, LAMP]), dice.uniform(0.3, 0.9))
    vignette(c, 0.8)
    return c


def fly_ball():
    c = blurred(ballpark(DUSK), 5)
    c.place(860, 300, 2.6, props.flying_ball, turn=-18)
    return c


def chart():
    """The field as a coach draws it, to lay cards on."""
    c, chalk = Canvas(400, 280, 3), alpha(WHITE, 0.55)
    home, first, second, third = (200, 262), (320, 160), (200, 70), (80, 160)
    fair = "M200 276 L2 104 C60 -31 340 -31 398 104 Z"
    c.path(fair).fill(["1F6B45", "17573A"])
    with c.path(fair).inside():
        for x in range(0, 400, 50):
            c.rect(x, 0, 25, 280).fill("FFFFFF0A")
        c.ellipse(200, 190, 152, 140).fill("8A5A3C")
    c.polygon((200, 244), (296, 161), (200, 89), (104, 161)).fill("1F6B45")
    c.circle(200, 170, 13).fill("8A5A3C").circle(200, 258, 20).fill("8A5A3C")
    c.line((10, 98.5), home, (390, 98.5)).stroke(chalk, 1.2)
    for base in home, first, second, third:
        c.regular(*base, 5.5, 4).fill(WHITE)
    return c


def make(out):
    chart().save(out, "Texture/Match/FieldChart")
    lobby = blurred(ballpark(MIDNIGHT), 1.5)
    lobby.box().fill(["070D1C00", "070D1C38", "070D1C90"])
    lists, rewards = calm(), stage()
    for path, picture in {
        "Background/Stadium": ballpark(DUSK), "Background/BG_001": lobby, "Background/BG_002": lists,
        "Background/BG_003": rewards, "Background/POPUP_BG_001": lists, "Background/E_SHOP_BG_001": rewards, "Event/DAILYEVENT_BG": rewards,
        "Event/DAILYEVENT_7D_BG": rewards, "Loading/LOADING_PAGE_001": ballpark(DUSK),
        "Loading/LOADING_PAGE_002": ballpark(MIDNIGHT), "Loading/LOADING_PAGE_003": fly_ball(),
    }.items():
        picture.save(out, f"Texture/{path}")
