"""The materials of a park's model, as the attributes of a material file."""
from pictures.palette import GOLD, channels, dark, mix

CHALK = "F1EBDF"
COMMON, DRESSING, EFFECTS = "Stadium/A_Common/Texture/", "Texture/Stadium/", "Effect/Texture/"


def surface(texture=None, color="FFFFFF", shader="Park", **more):
    return {"shader": shader, "_Color": color, **({"_MainTex": texture} if texture else {}), **more}


def flat(order, texture=None, color="FFFFFF", **more):
    return surface(texture, color, tiled=True, flat=True, order=order, **more)


def lamps(name, **more):
    return surface(f"{COMMON}{name}_day", shader="Lamps", _NightTex=f"{COMMON}{name}_night", **more)


def brighter(color, gain):
    """Makes a colour brighter, because the grey picture under it darkens it."""
    return "".join(f"{min(round(255 * part * gain), 255):02X}" for part in channels(color)[:3])


def grass_texture(park):
    return COMMON + ("grass_crossed" if park.mowing in ("checks", "squares") else "grass_striped")


def grass_color(park):
    return brighter(mix(park.grass, "7C8A42", .3), 1.2)


def own_folder(park):
    return f"Stadium/{park.club.code}/Texture/DATA/"


def of_park(park):
    club, own, clay = park.club, own_folder(park), brighter(mix(park.clay, "A58A6C", .25), 1.14)
    return {
        "streets": flat(0, color="59616E"), "grass": flat(1, grass_texture(park), grass_color(park)), "dirt": flat(2, COMMON + "dirt", clay),
        "lawn": flat(3, grass_texture(park), grass_color(park)), "wear": flat(4, COMMON + "wear", dark(clay, .45) + "70", blend="Alpha") | {"tiled": False},
        "trodden": flat(4, COMMON + "wear", "B4B05870", blend="Alpha") | {"tiled": False},
        "crest": flat(4, own + "crest", "FFFFFFC0", blend="Alpha") | {"tiled": False},
        "fringe": flat(4, COMMON + "fringe", grass_color(park), blend="Alpha"),
        "chalk": flat(5, COMMON + "chalk", CHALK, blend="Alpha") | {"tiled": False}, "plate": flat(5, color=CHALK),
        "mound": surface(COMMON + "dirt", clay, tiled=True), "bag": surface(color="FAFAFA"),
        "wall": surface(COMMON + "padding", dark(club.color, .42), tiled=True), "batters_eye": surface(COMMON + "padding", "17402C", tiled=True),
        "wall_rail": surface(color=GOLD), "rail": surface(color=dark(club.color, .6)), "pole": surface(color=GOLD, shader="Unlit"),
        "pole_screen": surface(color=GOLD + "70", shader="Unlit", blend="Alpha"), "net": surface(COMMON + "net", "10182B30", blend="Alpha", tiled=True),
        "distances": surface(own + "distances", blend="Alpha"), "club_name": surface(own + "club_name", blend="Alpha"),
        "commercial_01": surface(DRESSING + "Commercial/commercial_01"), "commercial_02": surface(DRESSING + "Commercial/commercial_02"),
        "led": surface(DRESSING + "Commercial/commercial_01", shader="Unlit", tiled=True),
        "slides": surface(DRESSING + "Commercial/slide_c_01", "C8C8C8", shader="Unlit", tiled=True),
        "dugout": surface(f"{DRESSING}Dugout/{club.code}", shader="Unlit"), "flag": surface(DRESSING + "Flag/FLG_" + club.code),
        "crowd": surface(COMMON + "fans", shader="Crowd", blend="Cutout", _ClubColor=club.color),
        "seats": surface(own + "seats", tiled=True, order=1), "stairs": surface(COMMON + "stairs", tiled=True),
        "concrete": surface(color="7C879E"), "steel": surface(color="39456E"), "leaves": surface(COMMON + "leaves", tiled=True),
        "suites": lamps("suites", tiled=True), "roof_lights": lamps("roof_lights", tiled=True), "lamps": lamps("lamps", blend="Cutout"),
        "ribbon": surface(own + "ribbon", shader="Unlit", tiled=True), "truss": surface(COMMON + "truss", "8A96AE", "Unlit", tiled=True),
        "dome": surface(COMMON + "dome", shader="Unlit", tiled=True, order=2), "dome_wall": surface(COMMON + "dome_wall", shader="Unlit", tiled=True, order=2),
        "lattice": surface(COMMON + "lattice", "8794B0", blend="Alpha", tiled=True), "bunting": surface(COMMON + "bunting", blend="Cutout"),
        "scoreboard": surface(own + "scoreboard", shader="Unlit"), "display": surface(f"{DRESSING}Display/DSP_{club.code}", shader="Unlit"),
        "glare": surface(EFFECTS + "glow", "C8DAFFA0", "Unlit", blend="Add"),
        **{name: surface(f"Stadium/{club.code}/Texture/SKYBOX/{club.code}_sunny1_{number}_l", shader="Unlit", **sky_layer(number - 1))
           for number, name in enumerate(("sky", "sky_far", "sky_near"), 1)},
    }


def sky_layer(index):
    """The order of drawing: the dome of the sky comes after all other solid things, the skylines before all transparent ones."""
    return {"blend": "Alpha", "order": index - 3} if index else {"order": 3}


def files():
    """The material files, by resource path."""
    found = {"Stadium/A_Common/Material/grass": flat(1)}
    for layer in range(3):
        found |= {f"Stadium/A_Common/SKYBOX/SkyBox{name}": {"shader": shader, **sky_layer(layer)}
                  for name, shader in ((f"0_{layer}", "Sky"), (f"1_{layer}", "Sky"), (f"0_{layer}_l", "Unlit"))}
    return found
