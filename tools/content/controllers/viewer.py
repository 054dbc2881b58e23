"""Motions that are played outside a match: by the developers' tools, and on the screens where users design a player."""
from controllers.plan import GAIT, controller, go, group, loop, mirrored_by, state, then


def swing(side, mirrored):
    def step(part, length, following):
        return state(side + part, f"B_{part}", length, then(side + following), clip=side + part, mirrored=mirrored)
    return [step("wait", 2, "ready"), step("ready", .4, "hit"), step("hit", 1.2, "wait")]


def viewer():
    def own(name, length, following, blend=.15):
        return state(name, name, length, then(following, blend=blend), clip=name)
    return controller(group("VIEWER", None, loop("stand", GAIT), loop("HD_wait", "HD_wait"), *swing("B_", False), *swing("B_L_", True),
                            loop("P_wait_1", "P_wait_1", clip="P_wait_1"), own("P_throw_1", 1.1, "P_throw_end", blend=0),
                            own("P_throw_end", 1, "P_return"), own("P_return", 1.6, "P_wait_1", blend=.35)), "stand")


def maker():
    """The player stands, or shows his delivery or his swing again and again; without a pause where the user chooses between forms."""
    def part(name, motion, length, *transitions, clip=None):
        return state(name, motion, length, *transitions, clip=clip or motion)

    def rested(target, *conditions):
        return [go(target, *conditions, "IsGrow", at=.3, blend=.2), go(target, *conditions, at=1, blend=.2)]

    pitcher = group("Pitcher", None, part("wait_2", "P_wait_2", 3, *rested("throw_1", "IsPtype1"), *rested("throw_2")),
                    part("throw_1", "P_throw_1", 1.1, then("throw_end", blend=0)), part("throw_2", "P_throw_2", 1.6, then("throw_end", blend=0)),
                    part("throw_end", "P_throw_end", 1, then("wait_2", blend=.4)))
    batter = group("Batter", None, part("wait", "B_wait", 2.8, *rested("ready")), part("ready", "B_ready", .4, then("hit", blend=.05)),
                   part("hit", "B_hit", .9, then("end", blend=.1)), part("end", "B_back", 1.2, then("wait", blend=.2), clip="MYP_B_R_end"))
    return controller(mirrored_by("IsLeft", group("MyPlayerMaking", None, group("IDEL", None, loop("Wait", "pose", clip="MYP_wait_001_R")),
                                                  pitcher, batter)), "IDEL.Wait", Bool="IsPtype1, IsGrow, IsLeft")
