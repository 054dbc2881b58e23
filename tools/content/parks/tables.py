"""The stadiums' tables: what they are, and how they are lit and tinted from day to night."""
from league.teams import FIRST_NAME_ID
from pictures.palette import channels

from . import materials
from .plans import PARKS

QUALITIES = range(3)
FIRST_NIGHT_INNING = 5
# How far the light has changed in the top and the bottom of innings 1 to 9: from day to sunset, and from the fifth
# inning on from sunset to night.
BLENDS = [0, 0, .03, .08, .15, .3, .6, .85, 0, .25, .5, .75, .9, 1, 1, 1, 1, 1]
# By day, at sunset and under the floodlights: the colours of sky, horizon, ground and sun; brightness, the strength of
# shadows, and the angles of the sun.
LIGHTS = [("9CA8C2", "A8ACB6", "868C7C", "F0E2C4", 1.12, .44, 54, -38, 0),
          ("B0AED4", "C0B6CE", "908C96", "FFD2A2", 1, .55, 28, -62, 0),
          ("5A6486", "666E8C", "4A5260", "F4F4F2", 1.35, .5, 58, -24, 0)]
# The floodlights point at the field, so everything else gets darker at night.
NEAR, FAR = ("D8DAE4", "C2BCD2", "A8ACC8"), ("CED0DE", "ACA4C6", "888EB4")
TINTS = {("LOWER_DECK", "seats"): NEAR, ("LOWER_DECK", "stairs"): NEAR, ("UPPER_DECK", "seats"): FAR, ("UPPER_DECK", "stairs"): FAR,
         ("ROOF", "truss"): ("8A96AE", "6E6A94", "454D70"), ("STANDS", "concrete"): ("7C879E", "50527C", "39426A"),
         ("BATTERS_EYE", "leaves"): FAR, ("TOWERS", "lattice"): ("8794B0", "3A3A6A", "39456E"), ("STREETS", "streets"): ("59616E", "35335A", "141A38")}


def stadium_row(park):
    club, is_open = park.club, bool(park.skyline)
    flares = [f"Stadium/A_Common/Prefab/LensFlare_{time}" if is_open else 0 for time in ("Day", "Night")]
    return [club.number, FIRST_NAME_ID + 10 * club.number + 4, club.city, f"stadium_{club.code}", 0, 0, 0, 0, club.code, park.left, park.centre, park.right, park.wall,
            int(park.third), club.code, 1, int(not is_open), "Effect/Eff_Stadium_Flash", "Effect/Eff_Ingame_HomeRun" if is_open else 0,
            "GamePlay/StadiumDisplayUI", "GamePlay/StadiumTimeUI", *flares, FIRST_NIGHT_INNING]


def light_rows(park):
    for time, (*colors, intensity, shadow, x, y, z) in enumerate(LIGHTS):
        yield [park.club.number, time, *bytes.fromhex("".join(colors)), intensity, shadow, x, y, z]


def option_row(park, quality):
    color = [round(part, 3) for part in channels(materials.grass_color(park))]
    grass = ["GRASS", 1, "Stadium/A_Common/Material/grass", "Park", 0, 1, *color, 1, 1, 0, 0, materials.grass_texture(park)]
    return [park.club.number, quality, 2, *grass, "WORLD_SKY_BOX", 0]


def color_block(park, quality):
    rows = [[part, material, *bytes.fromhex("".join(color + "FF" for color in colors))] for (part, material), colors in TINTS.items()]
    return [[park.club.number], [quality], [len(rows)], *rows]


def tables():
    first = PARKS[0].club.number
    return {
        "StadiumTBL": [stadium_row(park) for park in PARKS],
        "StadiumConfigTBL": [[first, first, first, .001, len(BLENDS) // 2, FIRST_NIGHT_INNING, *BLENDS]],
        "StadiumLightTBL": [row for park in PARKS for row in light_rows(park)],
        "StadiumOptionTBL": [option_row(park, quality) for park in PARKS for quality in QUALITIES],
        "StadiumOptionColorTBL": [row for park in PARKS for quality in QUALITIES for row in color_block(park, quality)],
        "StadiumMaterialTBL": [["grass", "Park", 2, "Stadium/A_Common/Material/", 1, materials.grass_texture(PARKS[0]), 0, 0, 0]],
        "ShaderTBL": [[name, len(textures), "_Color", *(textures + [0] * 4)[:4], 0, 0, 0, 0, blends] for name, textures, blends in (
            ("Park", ["_MainTex"], 0), ("Crowd", ["_MainTex"], 0), ("Unlit", ["_MainTex"], 0),
            ("Lamps", ["_MainTex", "_NightTex"], 1), ("Sky", ["_FTex1", "_FTex2"], 1))],
    }
