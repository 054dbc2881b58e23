"""What the developers' tools play on a model outside a match."""
from controllers.plan import GAIT, controller, group, loop, state, then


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
