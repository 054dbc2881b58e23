"""The people of each club and their cards.

A player id is the club's number times 1000 plus the place in SQUAD, or plus 101 and up for SPECIALS.
"""
import itertools
from collections import defaultdict
from types import SimpleNamespace

from athletes import catalogue
from clubs import CLUBS
from league import names, teams

SEED = 1871
YEAR = 2026
DH, _, C, FB, SB, TB, SS, LF, CF, RF, SP, RP, CP = range(13)
NORMAL, LIVE, SEASON, ROOKIE, ALLSTAR, GOLDEN, LEGEND, MONSTER = 1, 2, 3, 4, 5, 6, 7, 28

# The places in a club's squad, each with the usual level of the player's stats.
SQUAD = ([(position, 71) for position in (C, FB, SB, TB, SS, LF, CF, RF, DH)]
         + [(position, 60) for position in (C, FB, SB, SS, CF, RF)]
         + [(SP, level) for level in (78, 73, 69, 66, 62)]
         + [(RP, level) for level in (70, 67, 65, 63, 61, 59, 57)] + [(CP, 74)])
# The number of rows in StaffTBL.csv, the first one's id, and the first id of their names, four to each.
STAFF_COUNT, FIRST_STAFF, STAFF_NAMES = 65, 900001, 805000
# For each special card: its kind, how much better it is than the player's usual one, and whether it is a pitcher's.
SPECIALS = [(SEASON, 4, False), (SEASON, 4, True), (ALLSTAR, 7, False), (ALLSTAR, 7, True), (GOLDEN, 10, False),
            (LEGEND, 15, False), (LEGEND, 15, True), (MONSTER, 19, False)]

# By how much contact, power, eye, speed, defence and throwing differ from the player's level at each position.
LEANINGS = {C: (-3, 0, 0, -12, 7, 11), FB: (3, 12, 4, -10, -5, -7), SB: (3, -10, 1, 5, 5, -7), TB: (0, 6, -1, -6, -3, 4),
            SS: (-2, -10, -3, 6, 7, 4), LF: (3, 5, 1, -1, -6, -5), CF: (0, -8, -2, 11, 4, -5), RF: (0, 5, -1, -2, -6, 4),
            DH: (7, 15, 7, -10, -14, -12)}
NEIGHBOURS = {C: [FB], FB: [TB, LF], SB: [SS, TB], TB: [FB, SS], SS: [SB, TB], LF: [RF, CF], CF: [LF, RF], RF: [LF, CF],
              DH: [FB, LF], SP: [RP], RP: [CP, SP], CP: [RP]}
# The usual builds at some positions, from slim (0) to heavy (4).
BUILDS = {C: (1, 2), FB: (2, 3, 4), SB: (0, 1), SS: (0, 1), CF: (0, 1), DH: (2, 3, 4)}
# Batters above this level have their own stance.
STAR_LEVEL = 74
# The pitches that may be in each slot; every pitcher has the one in the first slot.
SLOTS = [[1], [4, 5], [6, 7], [8, 9], [10], [11, 12], [2], [3]]
# Added to the id of a pitch when a left-hander throws it.
LEFT_ARM = 100
FASTBALL_SLOTS = (0, 6, 7)


def limit(value, low=40, high=120):
    return max(low, min(high, round(value)))


def make_person(rng, club, place, position, level, back_number):
    pitches = position >= SP
    left_arm = position not in (C, SB, TB, SS) and rng.random() < 0.3
    side = rng.choices("RLB", (2, 7, 1) if left_arm else (6, 3, 1))[0]
    fitness = {position: 100}
    for other in NEIGHBOURS[position]:
        if rng.random() < 0.7:
            fitness[other] = rng.randint(45, 92)
    extra_pitches = rng.randint(3, 4) if position == SP else rng.randint(1, 3)
    slots = [0] + rng.sample(range(1, 8), extra_pitches) if pitches else []
    return SimpleNamespace(
        club=club, id=club.number * 1000 + place, number=500000 + club.number * 1000 + place, position=position,
        pitches=pitches, level=level + rng.gauss(0, 4), back_number=back_number, age=rng.randint(20, 37), side=side,
        hand={"R": 0, "L": 1}[side] + 2 * left_arm if side != "B" else 4 + left_arm,
        arm=rng.choices((0, 1, 2), (15, 4, 1))[0] + 3 * left_arm, fitness=fitness,
        repertoire={slot: rng.choice(SLOTS[slot]) + LEFT_ARM * left_arm for slot in slots},
        face=rng.randint(1, 6), foreigner=rng.random() < 0.15,
        blood=rng.choice(["A", "B", "O", "AB"]), school=rng.choice(CLUBS).city + rng.choice([" High", " College", " Tech"]))


def batter_stats(rng, person, level):
    if person.pitches:
        return [limit(rng.gauss(usual, 3)) for usual in (41, 41, 41, 41, 46, 55, 62)]
    contact, *others = (level + leaning + rng.gauss(0, 5) for leaning in LEANINGS[person.position])
    platoon = {"R": 1, "L": -1, "B": 0}[person.side] * rng.uniform(1, 5)
    return [limit(value) for value in (contact + platoon, contact - platoon, *others)]


def pitcher_stats(rng, person, level):
    if not person.pitches:
        return [40] * 3
    stamina = {SP: 10, RP: -12, CP: -16}[person.position]
    return [limit(level + leaning + rng.gauss(0, 4)) for leaning in (stamina, 6 * (person.position == CP), -0.6 * stamina)]


def pitch_cells(rng, person, level):
    """The eight slots for pitches, each with the pitch, its control, movement, power and speed."""
    style = [rng.gauss(0, 5) for _ in range(4)]
    cells = []
    for slot in range(8):
        leanings = (2, -7, 3, 7) if slot in FASTBALL_SLOTS else (-1, 6, -1, -4)
        quality = level + rng.gauss(0, 4)
        values = [limit(quality + own + leaning + rng.gauss(0, 2)) for own, leaning in zip(style, leanings)]
        cells += [person.repertoire[slot], *values] if slot in person.repertoire else [0] * 5
    return cells


def batting_record(rng, level, stats):
    left, right, power, eye, speed = stats[:5]
    at_bats = limit(rng.gauss(12 * level - 380, 40), 90, 620)
    hits = round(at_bats * (0.13 + (left + right) * 0.00095 + rng.gauss(0, 0.008)))
    homers = limit(at_bats * (power - 45) * 0.001, 0, 62)
    walks = round(at_bats * (eye - 20) * 0.0018)
    steals = limit(at_bats * (speed - 58) * 0.0018, 0, 75)
    return [at_bats, round(hits / at_bats, 3), hits, round(hits * 0.28 + homers * 1.7), homers, steals, walks,
            round((hits + walks) * 0.32 + homers * 0.6), round((hits + walks) / (at_bats + walks), 3),
            round((hits * 1.22 + homers * 3) / at_bats, 3)] + [0] * 9


def pitching_record(rng, position, level):
    outs = round(rng.gauss(level * (7 if position == SP else 2.7), 15))
    innings = outs / 3
    era = max(1.2, 9.2 - level * 0.078 + rng.gauss(0, 0.25))
    decisions = round(innings / 8)
    wins = limit(decisions * (1.15 - era * 0.16), 0, decisions)
    return [0] * 10 + [round(era, 2), round(innings, 3), wins, decisions - wins,
                       round(level * 0.45) if position == CP else 0, round(innings * level * 0.0125),
                       limit(level - 52, 0) if position == RP else 0, round(innings * era * 0.085), round(0.68 + era * 0.15, 2)]


def card_row(rng, person, player_id, kind, year, bonus):
    level = person.level + bonus
    batting = batter_stats(rng, person, level)
    record = pitching_record(rng, person.position, level) if person.pitches else batting_record(rng, level, batting)
    return [player_id, person.number, kind, kind, year, person.club.number, teams.team_id(person.club),
            *(person.id * 10 + form for form in range(4)), person.back_number, person.position, person.hand, person.arm,
            catalogue.look_type(person.club, person.face), 0, 0, *batting, *pitch_cells(rng, person, level), *pitcher_stats(rng, person, level), 1,
            person.age, int(person.foreigner), person.blood, person.school, *record,
            rng.randint(-2, 2) if kind == LIVE else 0, f"{rng.randint(4, 9):02}" if kind == SEASON else "-",
            person.number, person.number, 0, 0, person.number if person.pitches else 0, "",
            f"{person.club.code}/{person.face}", 0, 1, 1]


def looks(person, family_name):
    stance = f"B_1/B0000000{person.id % 3 + 1}" if not person.pitches and person.level > STAR_LEVEL else ""
    throws_left = person.arm >= 3
    return catalogue.looks(person.number, person.club, person.face, family_name, throws_left, BUILDS.get(person.position, (0, 1, 1, 2, 2, 3)), stance)


def add_person(rng, out, person, name_forms):
    kind = ROOKIE if person.age <= 22 else rng.choice([NORMAL, NORMAL, LIVE])
    out["PlayerTBL"].append(card_row(rng, person, person.id, kind, YEAR - (kind == NORMAL) * rng.randint(0, 2), 0))
    out["StringPlayerTBL"] += [[person.id * 10 + form, *texts] for form, texts in enumerate(name_forms)]
    about = [person.number, YEAR, person.club.number, name_forms[3][1]]
    out["PlayerPositionTBL"].append(about + [person.fitness.get(position, 0) for position in range(C, CP + 1)])
    out["PlayerPartsTBL"].append(about + looks(person, name_forms[3][1]))
    out["PlayerDefineSignatureTBL"].append([person.number, f"Sign_{rng.randint(1, 8)}"])
    if person.pitches:
        courses = [usual + rng.randint(-3, 3) for usual in (9, 7, 9, 12, 5, 12, 16, 14, 16)]
        mix = [(45 if slot == 0 else rng.randint(10, 28)) * (slot in person.repertoire) for slot in range(8)]
        out["PlayerReportPitcherTBL"].append(about + courses + mix)


def tables(rng):
    out = defaultdict(list)
    name_supply = names.draw(rng)
    for club in CLUBS:
        back_numbers = rng.sample(range(1, 70), len(SQUAD))
        people = [make_person(rng, club, place + 1, *SQUAD[place], back_numbers[place]) for place in range(len(SQUAD))]
        for person in people:
            add_person(rng, out, person, next(name_supply))
        for place, (kind, bonus, pitches) in enumerate(SPECIALS, 101):
            stars = sorted((person for person in people if person.pitches == pitches), key=lambda person: -person.level)
            person = rng.choice(stars[:5])
            year = YEAR - rng.randint(0, min(person.age - 20, 12))
            out["PlayerTBL"].append(card_row(rng, person, club.number * 1000 + place, kind, year, bonus))
    name_supply = itertools.chain(name_supply, names.draw(rng))  # Staff may share a family name with a player.
    for staff in range(STAFF_COUNT):
        out["StringPlayerTBL"] += [[STAFF_NAMES + staff * 4 + form, *texts] for form, texts in enumerate(next(name_supply))]
        out["PlayerDefineSignatureTBL"].append([FIRST_STAFF + staff, f"Sign_{staff % 8 + 1}"])
    return out
