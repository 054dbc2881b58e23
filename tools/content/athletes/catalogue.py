"""Every part that can be worn, the uniforms made of them, and who wears what."""
import random
from collections import namedtuple
from enum import IntEnum

from clubs import CLUBS, Club
from pictures.portraits import SKINS, face_of

from .hair import HAIRCUTS
from .outfit import shows_on_white

Slot = IntEnum("Slot", "head face glass body pants UnUsed handL handR batL batR armBandL armBandR elbowGuardL elbowGuardR footGuardL "
                       "footGuardR spike C_body C_footGuard armL armR underShirtHalf beard hair neckless", start=0)
TEAM_SLOTS = Slot.head, Slot.body, Slot.pants, Slot.C_body, Slot.C_footGuard
# The materials SHD_01 to SHD_06, from dull to shiny.
CLOTH, SKIN, LEATHER, WOOD, PLASTIC, LACQUER = range(1, 7)
# Rows of TeamColorTBL.
WHITE, INK = 1, 2
# The first of the six hair colours in ContentsColorTBL.
HAIR_COLORS = 6001

# `paint` is the name of a function in outfit.py, followed by its arguments.
Part = namedtuple("Part", "slot mesh finish texture paint")
PARTS = {}


def add(number, slot, mesh, finish, texture, *paint):
    PARTS[number] = Part(slot, f"IT_{mesh}", finish, texture, paint)
    return number


def add_pair(number, slots, mesh, *rest):
    return {side: add(number + index, Slot[slots + side], f"{mesh}_{side}", *rest) for index, side in enumerate("LR")}


def family(part):
    return "Face" if part.slot == Slot.face else "Team" if part.slot in TEAM_SLOTS else "Parts"


def add_face(club, number):
    looks = face_of(club, number)
    mesh = "face_" + "ABC"[min(int((looks.jaw - 30) / 3.7), 2)] + "_long" * looks.long_hair
    return add(20_000_000 + club.number * 100 + number, Slot.face, mesh, SKIN, f"face_{club.code}_{number}", "face", looks)


FACES = {(club, number): add_face(club, number) for club in CLUBS for number in range(1, 7)}
HANDS = [add_pair(30_600_000 + 10 * tone, "hand", "hand", SKIN, f"hand_{tone}", "hand", skin) for tone, skin in enumerate(SKINS)]
# The faces for user-created players: for each tone of skin four kinds of beard, of which the first is none.
OWN_BEARDS = None, "moustache", "goatee", "full"
OWN_FACES = [[add(21_000_000 + 10 * tone + beard, Slot.face, f"face_{'BACBAC'[tone]}", SKIN, f"own_face_{tone}_{beard}", "own_face", tone, cut)
              for beard, cut in enumerate(OWN_BEARDS)] for tone in range(len(SKINS))]
OWN_HAIR = [add(22_000_000 + style, Slot.hair, f"hair_{name}", CLOTH, f"hair_{name}", "hair", name) for style, name in enumerate(HAIRCUTS, 1)]
# The game uses these four numbers for the hand; the look type of a card chooses one of them.
for look, tone in enumerate((0, 2, 3, 5), 1):
    PARTS[30_700_000 + look] = PARTS[HANDS[tone]["R"]]
# The last two of each kind are equipment, see EquipListTBL.csv: a plain piece and one of a set.
BATS = [add_pair(30_100_000 + 10 * n, "bat", "bat", WOOD, f"bat_{n}", "bat", *colors) for n, colors in enumerate([
    ("E2B673", "24202A"), ("26222C", "E2B673"), ("8E3A22", "26222C"), ("DDE2EA", "1F5FBF"), ("F2B01E", "7A1B28")])]
GRIPS = [add_pair(30_200_000 + 10 * n, "hand", "grip", SKIN, f"grip_{n}", "batting_glove", *colors) for n, colors in enumerate([
    ("EEF0F5", "2A3042"), ("2A3042", "EEF0F5"), ("EEF0F5", "1F5FBF"), ("F2B01E", "7A1B28")])]
GLOVES = [add_pair(30_300_000 + 10 * n, "hand", "glove", LEATHER, f"glove_{n}", "glove", *colors) for n, colors in enumerate([
    ("B9742F", "F0D29A"), ("33303A", "C99A5A"), ("7E4222", "E2BC80"), ("2F55A8", "EEF0F5"), ("C0392B", "F2C14E")])]
GOGGLES = [add(30_400_000 + 10 * n, Slot.glass, "goggles", LACQUER, f"goggles_{n}", "accessories", color)
           for n, color in enumerate(["F0703C", "3CB4F0", "FFD23F"])]
SPIKES = [add(30_500_000 + 10 * n, Slot.spike, "spikes", LEATHER, f"spikes_{n}", "shoes", *colors)
          for n, colors in enumerate([("EEF0F5", "1F5FBF", "2A3042"), ("F2B01E", "7A1B28")])]
NECKLACES = [add(30_800_000 + 10 * n, Slot.neckless, "necklace", LACQUER, f"necklace_{n}", "accessories", color)
             for n, color in enumerate(["D8DDE6", "F2C14E"])]
ELBOW_GUARD = add_pair(30_900_000, "elbowGuard", "elbow_guard", PLASTIC, "guard", "accessories", "EEF0F5")
ANKLE_GUARD = add_pair(30_900_010, "footGuard", "ankle_guard", PLASTIC, "guard", "accessories", "EEF0F5")

Uniform = namedtuple("Uniform", "long_sleeves no_part half_sleeves cap flat_cap helmet_R helmet_L guarded_R guarded_L jersey heavy_jersey "
                                "pants heavy_pants short_pants heavy_short_pants no_shoes chest shins mask mitt_L mitt_R")


def uniform_id(club, home):
    return 10 * club.number + 1 + home


def cut_of(club, home):
    return "ABCDE"[club.number % 5] if home else "ACE"[club.number % 3]


def add_uniform(club, home):
    numbers = iter(range(10_000_000 + 100 * uniform_id(club, home), 20_000_000))
    side = "home" if home else "away"

    def kit(slot, mesh, finish, paint):
        return add(next(numbers), slot, mesh, finish, f"{paint}_{club.code}", paint, club)

    def clothes(slot, mesh, paint):
        return add(next(numbers), slot, mesh, CLOTH, f"{paint}_{club.code}_{side}", paint, club, home)

    def helmet(mesh):
        # User-created players can choose a helmet with two flaps; the game looks for it under the next two numbers.
        return [kit(Slot.head, name, LACQUER, "helmet") for name in (mesh, "helmet_double", "helmet_double")][0]

    return Uniform(
        kit(Slot.armL, "sleeves_long", CLOTH, "undershirt"), -1, kit(Slot.underShirtHalf, "sleeves_half", CLOTH, "undershirt"),
        kit(Slot.head, "cap", CLOTH, "cap"), kit(Slot.head, "cap_flat", CLOTH, "cap"),
        *map(helmet, ("helmet_R", "helmet_L", "helmet_guard_R", "helmet_guard_L")),
        *(clothes(Slot.body, f"uniform_{build}_{cut_of(club, home)}", "jersey") for build in "NF"),
        *(clothes(Slot.pants, f"pants_{build}_{length}", "pants") for length in "AB" for build in "NF"), -1,
        kit(Slot.C_body, "chest", LEATHER, "catchers_gear"), kit(Slot.C_footGuard, "shins", PLASTIC, "catchers_gear"),
        kit(Slot.head, "mask", PLASTIC, "catchers_gear"),
        *add_pair(next(numbers), "hand", "mitt", LEATHER, "mitt", "glove", "A8642A", "F0D29A").values())


# Uniforms that any team can wear for a while, with the league's star. ManageUniformSpecTBL.csv names them.
EDITIONS = [Club(98, "SRA", "League", "Classics", "7A1B28", "FFF1DC"), Club(99, "SSA", "League", "Champions", "16305E", "F2C14E")]
UNIFORMS = {(club, home): add_uniform(club, home) for club in CLUBS + EDITIONS for home in (False, True)}


def part_row(number, part):
    # Hair gets the colour that the user chooses; this one stands in its place.
    color = HAIR_COLORS if part.slot == Slot.hair else 0
    option = [1, f"SHD_0{part.finish}", 0, 0, "01_texture", part.texture, color] + [0] * 6
    return [number, part.texture, int(part.slot), 0, part.mesh] + [cell for quality in range(3) for cell in (quality, *option)]


def uniform_row(club, home):
    fill, stroke = (10 * club.number + 1, 10 * club.number + 2 if shows_on_white(club.accent) else INK) if home else (WHITE, INK)
    return [uniform_id(club, home), f"{club.name} {'home' if home else 'away'}", 2026, club.number, club.code, *UNIFORMS[club, home],
            "A", int(cut_of(club, home) in "BD"), *[stroke, 0, fill] * 2, 1, fill, fill, "uniform"]


def build_tables():
    """The tables of the players' builds: five widths at each of five heights, then one smaller build and three larger
    ones. The last two widths wear the clothes for heavy players."""
    builds = {1_000_000 + 100_000 * tall + build: (height, height * width)
              for tall, height in enumerate((.96, .98, 1, 1.02, 1.04)) for build, width in enumerate((.95, 1, 1.06, 1.02, 1.08))}
    builds |= {2_000_000 + n: size for n, size in enumerate([(.92, .92), (1.08, 1.03), (1.08, 1.12), (1.08, 1.14)])}
    return {str(uid): [[1], ["Root_Dummy", 0, 0, 0, round(wide, 3), high, round(wide, 3), 0]] for uid, (high, wide) in builds.items()}


def tables():
    return {"PlayerDefinePartsItemTBL": [part_row(*entry) for entry in PARTS.items()],
            "TeamUniformTBL": [uniform_row(*key) for key in UNIFORMS]} | build_tables()


def tone_of(club, face):
    return SKINS.index(face_of(club, face).skin)


def look_type(club, face):
    return (1, 2, 2, 3, 3, 4)[tone_of(club, face)]


def name_plate(family_name):
    return f"NAME_{family_name.upper()}"


def looks(seed, club, face, family_name, throws_left, builds, stance):
    """The cells of a player's row in PlayerPartsTBL, from his build on. `stance` is the motion of a star who has his own, or empty."""
    dice = random.Random(seed)
    glove, bare = "RL" if throws_left else "LR"
    batting, fielding = [-1] * 21, [-1] * 21
    batting[0] = fielding[0] = FACES[club, face]
    batting[8:10], batting[19:21] = dice.choice(GRIPS[:2]).values(), dice.choice(BATS[:3]).values()
    fielding[8:10] = dice.choice(GLOVES[:1] + GLOVES[:3])[glove], HANDS[tone_of(club, face)][bare]
    if face_of(club, face).extra == "shades":
        fielding[1] = GOGGLES[0]
    for place, guard in (12, ELBOW_GUARD), (14, ANKLE_GUARD):
        if dice.random() < .4:
            batting[place:place + 2] = guard.values()
    sleeves, short_pants, flat_cap, jaw_guard = dice.choice((0, 1, 1, 2)), *(int(dice.random() < share) for share in (.45, .3, .3))
    return [1_000_000 + 100_000 * dice.choice((0, 1, 1, 2, 2, 2, 3, 3, 4)) + dice.choice(builds), stance, stance, "", name_plate(family_name),
            sleeves, short_pants, flat_cap, jaw_guard, *batting, *fielding]


def sample_outfit(role, club=CLUBS[0], home=True, face=1, heavy=False):
    """The parts of a right-handed fielder, catcher, batter or runner, for previews and checks."""
    uniform, bare = UNIFORMS[club, home], HANDS[tone_of(club, face)]
    clothes = (uniform.heavy_jersey, uniform.heavy_pants) if heavy else (uniform.jersey, uniform.short_pants if face % 2 else uniform.pants)
    gear = {"fielder": [uniform.cap, GLOVES[face % 3]["L"], bare["R"]],
            "catcher": [uniform.mask, uniform.chest, uniform.shins, uniform.mitt_L, bare["R"]],
            "runner": [uniform.helmet_R, *GRIPS[0].values()],
            "batter": [uniform.guarded_R if face % 2 else uniform.helmet_R, *GRIPS[0].values(), BATS[face % 3]["L"], ELBOW_GUARD["L"], ANKLE_GUARD["L"]]}
    return [PARTS[number] for number in (FACES[club, face], *clothes, *gear[role])]
