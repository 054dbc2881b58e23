"""Every camera set-up of a match. Shots are written for right-handers, who bat from x < 0, and mirrored for the others."""
from math import atan2, degrees, dist, hypot
from typing import NamedTuple


class Shot(NamedTuple):
    """`frame` is how many metres, from bottom to top, are seen at the point that it looks at."""
    eye: tuple
    at: tuple
    frame: float
    action: str = "None"
    near: float = 0
    # Name cards hang at the height of a standing man, so only wide shots show them.
    name: bool = False
    catcher: bool = True
    # The camera moves on to this shot in this many seconds.
    to: "Shot" = None
    seconds: float = 0
    offset: tuple = (0, 0, 0)
    damping: float = 0

    def moving(self, seconds, eye=None, at=None, frame=None):
        return self._replace(to=Shot(eye or self.eye, at or self.at, frame or self.frame), seconds=seconds)

    def following(self, damping=5, height=0):
        return self._replace(action="TraceTarget", damping=damping, offset=(0, height, 0))

    def mirrored(self):
        def flip(point):
            return -point[0], *point[1:]

        return self._replace(eye=flip(self.eye), at=flip(self.at), to=self.to and self.to.mirrored())

    def angles(self):
        x, y, z = (b - a for a, b in zip(self.eye, self.at))
        return degrees(atan2(-y, hypot(x, z))), degrees(atan2(x, z)), 0

    def fov(self):
        return 2 * degrees(atan2(self.frame / 2, dist(self.eye, self.at)))


PITCHER, BATTER = (0, 1.35, 18.4), (-.75, 1.15, 0)
FIRST, SECOND, THIRD = (19.3, .9, 19.4), (0, .9, 38.8), (-19.3, .9, 19.4)


def behind_plate(eye, at, frame, clip_at=-1.7, **more):
    """The near plane cuts away the umpire, who stands before these cameras. After a hit they go with the ball."""
    return Shot(eye, at, frame, "TraceHit", near=clip_at - eye[2], **{"catcher": False, **more})


# The first view has the longest lens, which shows the pitcher's hand and the break of the ball best.
BATTER_VIEWS = [behind_plate((0, 1.6, -7.2), (0, 1.15, 0), 2.95), behind_plate((0, 1.5, -4.9), (0, 1.27, 0), 3.3),
                behind_plate((0, 2.5, -5.8), (0, 1.3, 0), 3.6), behind_plate((.55, 1.5, -4.6), (0, 1.15, 0), 2.9)]
PITCHER_VIEWS = [Shot((-2.5, 3.1, 46), (-.25, 1, 0), 4.2, near=8), Shot((-1.5, 2.7, 29), (-.15, .7, 0), 6.6, near=3),
                 Shot((0, 2, 13), (0, .95, 0), 3.1), Shot((0, 7.4, 52), (0, .55, 0), 5.2, near=8)]
# The first view is that of every broadcast: over the pitcher's shoulder from centre field, and past second base, where
# a runner's helmet would stick up into the picture.
WATCH_VIEWS = [Shot((-10.5, 8.2, 112), (.15, .9, 0), 4.8, near=84), BATTER_VIEWS[0], PITCHER_VIEWS[0], BATTER_VIEWS[2],
               Shot((0, 6.5, -13), (0, 0, 11), 13, "TraceHit", name=True), Shot((3.2, 2, -7.5), (-1.2, .9, 4), 6.4),
               Shot((-13, 3.2, -7), (0, .8, 6), 12, name=True), Shot((13, 3.2, -7), (0, .8, 6), 12, name=True),
               Shot((5, 2.6, 29), (0, 1, 9), 8, name=True), Shot((0, 17, -25), (0, 0, 20), 30, "TraceHit", name=True),
               Shot((-28, 19, -18), (0, 0, 18), 30, name=True)]

PITCHER_PORTRAITS = [Shot((-2.2, 1.5, 13.6), PITCHER, 2.7).moving(5, (-1, 1.55, 14), (0, 1.55, 18.4), 1.7),
                     Shot((-4.2, .7, 16), PITCHER, 2.8).moving(5, (-2.2, .8, 14.3)),
                     Shot((1.6, 2.2, 12.5), (0, 1.1, 18.4), 4.2).moving(5, (-1.4, 1.7, 13.5), PITCHER, 2.4)]
BATTER_PORTRAITS = [Shot((3.4, 1.3, 3.4), BATTER, 2.8).moving(4, (2.6, 1.4, 3.6), (-.75, 1.35, 0), 1.9),
                    Shot((.6, .5, 4.6), BATTER, 2.7).moving(4, (2.4, .6, 3.6)),
                    Shot((4.6, 1.6, .9), BATTER, 2.6).moving(4, (3.6, 1.5, 2.8), None, 2.3),
                    Shot((1.5, 3.4, 6), (-.4, .8, 0), 4.4).moving(4, (1.8, 1.7, 4.4), BATTER, 2.5)]
BATTER_CLOSE, PITCHER_CLOSE = Shot((3, 1.4, 5.5), BATTER, 2.9), Shot((-2.5, 1.5, 10.5), PITCHER, 3)
PLATE_SCENE = Shot((6.2, 1, -2.6), (-.6, 1.3, .6), 3.8)
FLY_OVERS = [Shot((-46, 24, 8), (0, 2, 50), 62).moving(4, (-34, 22, -8)), Shot((30, 12, 92), (0, 4, 0), 62).moving(4, (8, 14, 98)),
             Shot((0, 3, 62), (0, 19, 142), 48).moving(4, (0, 6, 78), None, 36), Shot((40, 20, 4), (-8, 0, 42), 52).moving(4, (30, 18, -10))]
OPENING = Shot((20, 40, 122), (0, 8, 10), 100).moving(5, (-30, 22, 74), (0, 0, 14), 52)
HOMER_FLIGHTS = [Shot((1.5, .9, 5), (0, 3, 30), 16, "TraceHomerun"), Shot((-24, 3, 10), (0, 3, 30), 15, "TraceHomerun"),
                 Shot((0, 20, -26), (0, 3, 30), 24, "TraceHomerun")]


def at_base(base, dx, dz, frame=4.6, height=1.6):
    return Shot((base[0] + dx, height, base[2] + dz), base, frame)


def trot(base, dx, dz):
    """A shot of the batter on his way round the bases after a home run: from the grass, coming closer. He passes below
    the banner, and the fireworks go up behind him."""
    x, _, z = base
    return Shot((x + dx, .6, z + dz), (x, 2.1, z), 5.4).moving(1.6, (x + dx * .85 - dz * .12, .7, z + dz * .85 + dx * .12), None, 5)


def numbered(prefix, shots, count=None):
    return {f"{prefix}{number + 1:02}": shots[number % len(shots)] for number in range(count or len(shots))}


def mirrored(shots):
    return [shot.mirrored() for shot in shots] if isinstance(shots, list) else shots.mirrored()


def for_both_hands(pattern, shots):
    return {pattern.format("R"): shots, pattern.format("L"): mirrored(shots)}


# An entry with a list has variants, from which the game chooses.
SETUPS = {
    **for_both_hands("BatterCamera{}", BATTER_VIEWS[0]), "TurnEndCamera": WATCH_VIEWS[9]._replace(action="None"),
    "SingleAIPlayCamera": Shot((0, 40, -40), (0, 0, 35), 72),
    **numbered("GameStart_Wait_", [shot._replace(seconds=12) for shot in FLY_OVERS[:3]]), "GameStart": OPENING,
    "GameStart_Att": Shot((-22, 5, 2), (6, 3, 50), 36).moving(9, (20, 7, -2), (-8, 5, 60)),
    "GameStart_Def": Shot((0, 11, -17), (0, 0, 30), 34).moving(5, (0, 21, -25), (0, 0, 36), 50),
    **for_both_hands("Pitcher_come_{}", PITCHER_PORTRAITS), **for_both_hands("Pitcher_come_equip_{}", PITCHER_PORTRAITS[1]),
    **for_both_hands("Batter_come_{}", BATTER_PORTRAITS), **for_both_hands("Batter_come_equip_{}", BATTER_PORTRAITS[1]),
    **numbered("Pitcher_come_R_", PITCHER_PORTRAITS, 9), **numbered("Pitcher_come_L_", mirrored(PITCHER_PORTRAITS), 9),
    **numbered("Batter_come_R_", BATTER_PORTRAITS, 15), **numbered("Batter_come_L_", mirrored(BATTER_PORTRAITS), 15),
    **numbered("Batter_View_", BATTER_VIEWS), **numbered("Pitcher_View_", PITCHER_VIEWS),
    **numbered("AutoPlayCamera_", WATCH_VIEWS[:10]), "AutoPlayCamera_End": WATCH_VIEWS[10],
    **numbered("ChangeInning_", FLY_OVERS), "ChangeInning": FLY_OVERS,
    **numbered("Foul_Att_", [Shot((x, 6, 22), (0, 2, 0), 8).following(50) for x in (-8, 0, 8)]),

    # The first rises from behind the plate. The second is far outside the park; stands and net are nearer than `near`,
    # so they are not drawn.
    "TraceCamera_01": Shot((0, 19, -26), (0, 0, 30), 16, "TraceHit"),
    "TraceCamera_02": Shot((0, 26, -64), (0, 0, 20), 15, "TraceTarget", near=60, name=True),
    **{f"TraceCamera_0{number}": shot for number, shot in enumerate(HOMER_FLIGHTS, 3)},
    **for_both_hands("BatterLinkCamera_{}", Shot((-2.8, 2.6, -8.5), (0, 1, 20), 16, "BatterLink", near=1)),
    # The camera is behind the catcher, so that the batter does not hide him.
    "BehindCatch_Catcher": Shot((12, 3.2, -6), (0, 1.6, -3), 7).following(5, .8),

    **numbered("BigHomeRun_R_", [Shot((4, .7, 2.6), BATTER, 3), Shot((1.2, 1.3, 7), BATTER, 3), Shot((4.8, 2.2, -2), BATTER, 3.2)]),
    **numbered("BigHomeRun_L_", mirrored([Shot((4, .7, 2.6), BATTER, 3), Shot((1.2, 1.3, 7), BATTER, 3), Shot((4.8, 2.2, -2), BATTER, 3.2)])),
    **for_both_hands("HomeRun_{}", BATTER_CLOSE), "HomeRun_Out_Batter": BATTER_CLOSE, "HomeRun_Out_Pitcher": PITCHER_CLOSE, "HomeRun_P": PITCHER_CLOSE,
    "HomeRun_base1": trot(FIRST, -7, 8), "HomeRun_base2": trot(SECOND, -8, -7), "HomeRun_base3": trot(THIRD, 7, -8),
    **{f"HomeRun_Score{runs}": PLATE_SCENE.moving(3, (5.2, .8 + .1 * runs, -1.8), (-.2, 1.2, 0), 3) for runs in (1, 2, 3, 4)},
    **numbered("Batter_score_", [PLATE_SCENE, PLATE_SCENE.mirrored(), BATTER_CLOSE]),

    "Contend_base1": at_base(FIRST, 9, 5, 5.5, 2.2), "Contend_home": Shot((7, 2.4, -6), (-.8, .7, .8), 5.5),
    "Check_base1": Shot((-9, 3, 15), (17, .8, 20), 7.5), "Check_base3": Shot((9, 3, 15), (-17, .8, 20), 7.5),
    "Check_base2_Att": Shot((-3, 3, 6), (-1, .8, 37), 7.5), "Check_base2_Def": Shot((-18, 3, 26), (0, .8, 38), 8),
    # These look across the runner's path; along it, the fielder would hide him.
    "Steal_Att_02": Shot((-26, 6, 35), (5, .8, 32), 14), "Steal_Def_02": Shot((-3, 6, -9), (3, .8, 35), 12),
    "Steal_Att_03": Shot((-26, 5, -3), (-16, .8, 23), 11), "Steal_Def_03": Shot((4, 6, -9), (-16, .8, 22), 11),
    "HitbyPitch": Shot((2, 1.8, 11), (0, 1, 0), 3.6).following(4), "BaseonBall": Shot((2, 1.8, 11), (0, 1, 0), 4.2).following(4),
    "IntentionalWalk": WATCH_VIEWS[0],

    **for_both_hands("B_Looking_SO_{}", BATTER_CLOSE.moving(3, None, None, 2.4)), **for_both_hands("B_Swing_SO_{}", BATTER_CLOSE.moving(3, (4, 1.2, 4.6), None, 2.5)),
    **for_both_hands("P_SO_{}", PITCHER_CLOSE.moving(3, None, (0, 1.3, 17.2), 2.6)),
    # The pitcher may leave for either dugout; from here he never comes so near that he does not fit in the picture.
    **for_both_hands("P_SO_Change_{}", Shot((0, 1.5, 4.5), PITCHER, 3).following(height=.15)),
    "P_warning": PITCHER_CLOSE, **for_both_hands("Change_Pitcher_{}", PITCHER_PORTRAITS[0]), "Change_Batter": Shot((0, 1.5, 7), (0, 1.1, 0), 3),
    "Change_Defence": Shot((0, 5, 8), SECOND, 7).following(50), "Change_Runner": Shot((0, 2.5, 20), SECOND, 3.4).following(50),

    "GameEnd": Shot((0, 5, 40), (0, 15, 142), 62).moving(10, (0, 24, -24), (0, 6, 80), 100),
    **for_both_hands("GameEnd_Draw_{}", PITCHER_CLOSE), **for_both_hands("GameEnd_Win_Normal_{}", Shot((-8, 1.6, 13), (0, 1.4, 17.6), 3.8).moving(5, (-9, 2.6, 10), None, 5.5)),
    "GameEnd_Win_Normal": PITCHER_CLOSE, "GameEnd_Win_Important": PITCHER_CLOSE.moving(5, (4, 7, 6), None, 12),
    "GameEnd_Good_Bye_Hit_Runer": at_base(FIRST, 0, -8).following(), "GameEnd_Good_Bye_homerun_Runer": at_base(THIRD, 9, -13).following(),
    "GameEnd_Good_Bye_Hit_Ceremony": Shot((0, 1.8, -8), (0, 1.2, 0), 4), "GameEnd_Good_Bye_homerun_Ceremony": Shot((-2, 1.5, -8), (0, 1.2, 0), 4).moving(6, (2, 2.8, -8), None, 5),
}


def variants():
    """Yields (set-up, name of the variant, shot)."""
    for setup, shots in SETUPS.items():
        for index, shot in enumerate(shots if isinstance(shots, list) else [shots]):
            yield setup, f"{setup}_{'abcdefgh'[index]}" if isinstance(shots, list) else setup, shot


def rounded(*numbers):
    return [round(number, 3) for number in numbers]


def rows():
    yield ["Ver.1"]
    for number, (setup, name, shot) in enumerate(variants(), 1):
        yield [number, name, shot.action, setup, "_00", *rounded(*shot.eye, *shot.angles(), shot.fov(), shot.near or 1), 1200,
               shot.name, shot.catcher, name if shot.to else "-", *shot.offset, shot.damping]


def clips():
    """The cameras' clips, by name."""
    def track(tag, shot, value):
        first, last = (" ".join(map(str, rounded(*value(end)))) for end in (shot, shot.to))
        return f'  <{tag} ease="Out" keys="0: {first}; {shot.seconds * 1.25}: {last}"/>\n'

    tracks = {"Position": lambda shot: shot.eye, "LookAt": lambda shot: shot.at, "FieldOfView": lambda shot: [shot.fov()]}
    return {name: "<Clip>\n" + "".join(track(tag, shot, value) for tag, value in tracks.items()) + "</Clip>\n" for _, name, shot in variants() if shot.to}
