"""What is seen beyond an open park, by day, at sunset and at night: the sky, a far skyline and a near one."""
import random
from collections import namedtuple
from functools import cache

import numpy as np
from models.space import ramp
from PIL import Image
from pictures.canvas import Canvas
from pictures.palette import channels, dark, light, mix

from .paint import noise

# `sky` gives the colours from 45 degrees up down to the horizon. Distant things fade to `haze`, more so with more
# `gloom`; `lamps` is the share of windows with light.
Hour = namedtuple("Hour", "sky cloud cloud_shade cover haze gloom lamps")
HOURS = [Hour([(0, "2C6CCB"), (.5, "4F97E6"), (.8, "93C6F3"), (1, "D9ECFA")], "FFFFFF", "C3D5EE", .95, "B4D2EE", 0, 0),
         Hour([(0, "1B2A70"), (.42, "3C3F94"), (.64, "8A54A4"), (.79, "E2709A"), (.9, "FFA36B"), (1, "FFD08E")], "FFC0A0", "8A5AA0", .7, "54408C", .72, .16),
         Hour([(0, "050A20"), (.55, "0D1845"), (.82, "1F2C6A"), (1, "45407F")], "39447F", "161F4C", .45, "121A44", .9, .36)]
WIDTH, HEIGHT = 512, 96


@cache
def sky(hour_index):
    hour, down = HOURS[hour_index], np.linspace(0, 1, 512)[:, None]
    stops, colors = zip(*hour.sky)
    clear = np.stack([np.interp(down, stops, [channels(color)[i] for color in colors]) for i in range(3)], -1)
    # Clouds look flatter and closer together towards the horizon.
    rows = (1.35 * 1024 * (down[:, 0] + down[:, 0] ** 3)).astype(int)
    field = noise(1024, (9, .5), (20, .3), (45, .17), (100, .09), (220, .04), seed=3)
    density, above = (np.tile(field[(rows - lift) % 1024], 2) for lift in (0, 9))
    cover = (ramp(density, .3, .85) * ramp(down, .02, .25) * ramp(down, .97, .8) * hour.cover)[..., None]
    shade = ramp(above - density, -.15, .3)[..., None]
    picture = clear + (np.multiply(channels(hour.cloud)[:3], 1 - shade) + np.multiply(channels(hour.cloud_shade)[:3], shade) - clear) * cover
    if hour.lamps > .3:
        picture += (np.random.default_rng(1).random(density.shape) ** 2500 * ramp(down, .85, .5) * .6)[..., None] * (1 - cover)
    return (picture.clip(0, 1) * 255).astype(np.uint8)


def ridge(c, dice, paint, low, high, step, rough):
    tops = [(x, HEIGHT - dice.uniform(low, high)) for x in range(-step, WIDTH + 2 * step, step)]
    xs = np.arange(0, WIDTH + 2, 2)
    ys = np.interp(xs, *zip(*tops))
    ys = ys + [dice.uniform(-rough, rough) for _ in xs] if rough else np.convolve(np.pad(ys, 10, "edge"), np.hanning(21) / 10, "valid")
    return c.polygon((0, HEIGHT), *zip(xs, ys), (WIDTH, HEIGHT)).fill(paint)


def hills(c, dice, tone, hour):
    for color, low, high in ("6E9C8A", 42, 72), ("4E8A62", 32, 54):
        ridge(c, dice, tone(color), low, high, 48, 0)


def peaks(c, dice, tone, hour):
    ridge(c, dice, [(0, tone("FFFFFF")), (.2, tone("F0F5FF")), (.3, tone("6F83A8")), (1, tone("56698F"))], 48, 92, 26, 1.1)
    ridge(c, dice, tone("476F6A"), 34, 56, 34, .6)


def mesas(c, dice, tone, hour, color="C9764C", tallest=76):
    x = -10
    while x < WIDTH:
        width, top = dice.uniform(14, 60), HEIGHT - dice.uniform(.65, 1) * tallest
        strata = [tone(mix(color, "7A3A28", dice.uniform(0, .5))) for _ in range(9)]
        c.polygon((x - 30, HEIGHT), (x - 3, top + 16), (x, top), (x + width, top + 1), (x + width + 2, top + 17), (x + width + 34, HEIGHT)).fill(strata)
        x += width + dice.uniform(20, 55)


def rocks(c, dice, tone, hour):
    mesas(c, dice, tone, hour, "B45C38", 62)


def city(c, dice, tone, hour, lowest=38, tallest=76, wide=1):
    x = 0
    while x < WIDTH:
        width, height = dice.randrange(10, 21, 2) * wide, dice.uniform(lowest, tallest)
        wall, top = dice.choice(["8FA3BF", "C8B9A6", "6C87AD", "A9B4C4", "B08A78", "5F7FA8"]), HEIGHT - height
        c.rect(x + width * .2, top - 2.5, width * dice.uniform(.15, .5), 3).fill(tone(dark(wall, .2)))
        if dice.random() < .2:
            c.line((x + width / 2, top), (x + width / 2, top - 9)).stroke(tone(wall), .5)
        c.rect(x, top, width, height).fill(tone(wall)).rect(x + width * .8, top, width * .2, height).fill(tone(dark(wall, .22)))
        glass = tone(dark(wall, .35))
        for column, floor in np.ndindex(int(width / 2 / wide) - 1, int((height - 24) / 2.6 / wide)):
            is_lit = dice.random() < hour.lamps
            c.rect(x + (1.3 + column * 2) * wide, top + 2 + floor * 2.6 * wide, 1.1 * wide, 1.3 * wide).fill(mix(glass, "FFD98A", .8) if is_lit else glass)
        x += width + dice.randrange(7)


def towers(c, dice, tone, hour):
    city(c, dice, tone, hour, 42, 84, .75)


def pines(c, dice, tone, hour):
    for color, low, high in ("35705A", 50, 66), ("22553F", 38, 54):
        for x in range(0, WIDTH, 5):
            x, top, paint = x + dice.uniform(-2, 2), HEIGHT - dice.uniform(low, high), tone(light(color, dice.uniform(0, .1)))
            for level in range(9):
                y, half = top + level * 4.5, 2.2 + level * .9
                c.polygon((x, y), (x + half, y + 9), (x - half, y + 9)).fill(paint)
    c.rect(0, HEIGHT - 22, WIDTH, 22).fill(tone("22553F"))


def palms(c, dice, tone, hour):
    city(c, dice, tone, hour, 26, 46)
    for x in range(6, WIDTH, 15):
        x, top, lean = x + dice.uniform(-5, 5), HEIGHT - dice.uniform(46, 66), dice.uniform(-6, 6)
        c.path(f"M{x} {HEIGHT} Q{x} {top + 20} {x + lean} {top}").stroke(tone("7A6248"), 1)
        for turn in range(-120, 121, 30):
            with c.at(x + lean, top, (1 if turn > 0 else -1, 1), turn + dice.uniform(-8, 8)):
                c.path("M0 0 Q-2.2 -5.5 2.5 -9 Q.4 -5 0 0 Z").fill(tone("2C7A48"))


def works(c, dice, tone, hour):
    for x in range(12, WIDTH, 37):
        x, top = x + dice.uniform(-9, 9), HEIGHT - dice.uniform(56, 74)
        for puff in range(7):
            c.glow(x + puff * 3, top - 2 - puff * 1.9, 4 + puff, tone("EEF0F4"), .7 - puff * .08)
        c.polygon((x - 1.4, top), (x + 1.4, top), (x + 2.6, HEIGHT), (x - 2.6, HEIGHT)).fill(tone("9A5A48")).rect(x - 1.6, top + 3, 3.2, 2).fill(tone("EEE8DC"))
    city(c, dice, tone, hour, 30, 50)


def cranes(c, dice, tone, hour):
    for x in range(20, WIDTH, 58):
        with c.at(x + dice.uniform(-10, 10), HEIGHT - dice.uniform(50, 58), (dice.choice((-1, 1)), 1)):
            paint = tone(dice.choice(("D8503C", "E6B03C", "3C78C8")))
            c.path("M-5 60 L-5 0 M5 60 L5 0 M-14 0 L28 0").stroke(paint, 1.4).path("M-5 0 L0 -14 5 0 M-14 0 L0 -14 26 0 M-5 0 L5 10 -5 20").stroke(paint, .5)
            c.rect(12, 0, 4, 3).fill(tone("EEE8DC"))
    city(c, dice, tone, hour, 28, 48)


def skyline(kind, hour, distance, seed):
    """`distance`, from 0 to 1, is how much air lies before it."""
    def tone(color):
        return mix(mix(color, hour.haze, hour.gloom), hour.sky[-2][1], distance)

    c = Canvas(WIDTH, HEIGHT, 3)
    globals()[kind](c, random.Random(seed), tone, hour)
    pixels = c.pixels()
    # The air is thickest above the ground.
    haze = (.62 * ramp(np.linspace(0, 1, len(pixels)), .3, 1))[:, None, None]
    pixels[..., :3] = pixels[..., :3] * (1 - haze) + 255 * haze * channels(hour.sky[-1][1])[:3]
    return pixels


def pictures(park):
    """The pictures, by the end of their names. Low quality only has the day, at half the size."""
    found = {}
    for index, hour in enumerate(HOURS):
        layers = [sky(index), *(skyline(kind, hour, air, park.club.number) for kind, air in zip(park.skyline, (.38, .1)))]
        found |= {f"sunny{index + 1}_{number}": layer for number, layer in enumerate(layers, 1)}
    return found | {f"sunny1_{number}_l": np.array(Image.fromarray(found[f"sunny1_{number}"]).reduce(2)) for number in (1, 2, 3)}
