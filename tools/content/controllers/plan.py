"""The words in which a controller is written, and the file that the engine's `AnimatorController` reads.

A controller decides which motion a player or umpire shows: each state plays one, and transitions lead to the next.

A condition is a parameter's name (set), "!name" (clear), or a comparison such as "CatchType == 101".
A transition names its target by as much of the end of its path as tells it apart; the nearest match wins.
"""
import json

SPEED = "GroundSpeed"
# Given in place of a motion, lets the legs follow the way in which the game moves the player.
GAIT = object()
GAITS = [("stand", 0), ("walk", 0), ("jog", 0), ("run", 0), ("backpedal", 180), ("shuffle", 90), ("shuffle", -90)]


def go(target, *conditions, blend=.15, **options):
    """A transition. Options: `at`, the part of the clip, from 0 to 1, that has to be played before it; `jump`, if the
    behaviours of the groups that it leaves are not told; `urgent`, if it also leaves a committed state."""
    return dict(options, to=target, when=[_condition(text) for text in conditions], blend=blend)


def then(target, *conditions, blend=.15):
    """A transition that is taken when the clip has ended."""
    return go(target, *conditions, blend=blend, at=1)


def by(parameter, targets):
    """Entries of a group, which choose the target by the value of a parameter."""
    return [go(target, f"{parameter} == {value}") for value, target in targets.items()]


def state(name, motion, length, *transitions, clip=None, cut=(0, 1), mirrored=False, **options):
    """Plays the `cut` of a motion in `length` seconds; `clip` is the name under which special motions replace it.

    Options: `speed`; `mirror`, a parameter; `committed`; `playBlend`; `stage`, see below.
    """
    source = dict(gait=True) if motion is GAIT else dict(motion=f"Motion/{motion}", mirrored=mirrored)
    source |= {"name": clip, "from": cut[0], "to": cut[1]} | ({"length": length} if length else {})
    return dict(options, name=name, source=source, transitions=list(transitions))


def loop(name, motion, *transitions, length=None, **options):
    """A state that goes on until something happens, at the motion's own pace."""
    return state(name, motion, length, *transitions, loop=True, **options)


def stage(x=0, z=0, facing=0, turn=0):
    """Plays a clip beside the model, turned, and lets it travel by itself: for scenes in which the game moves nobody."""
    return dict(x=x, z=z, facing=facing, turn=turn)


def group(name, behaviour, *nodes, entries=(), transitions=(), **options):
    """A group of states. If none of its entries holds, it begins with its first node."""
    return dict(options, name=name, nodes=list(nodes), transitions=list(transitions),
                entries=[*entries, go(nodes[0]["name"])], **({"behaviour": behaviour} if behaviour else {}))


def every_state(node):
    return [state for inner in node["nodes"] for state in every_state(inner)] if "nodes" in node else [node]


def mirrored_by(parameter, node):
    for state in every_state(node):
        state["mirror"] = parameter
    return node


def mirrored(node):
    for state in every_state(node):
        if "mirrored" in state["source"]:
            state["source"]["mirrored"] ^= True
    return node


def controller(root, start, **parameters):
    """`parameters` gives, for each kind, the names with commas between them."""
    nodes = dict(_walk(root, root["name"]))
    clips = {}
    for path, node in nodes.items():
        for transition in node["transitions"]:
            transition["to"] = _find(nodes, path, transition["to"])
        for entry in node.get("entries", ()):
            entry["to"] = f"{path}.{entry['to']}"
        if source := node.pop("source", None):
            node["clip"] = source["name"] = source["name"] or path
            clips[node["clip"]] = source
    named = [[name.strip(), kind] for kind, names in parameters.items() for name in names.split(",")]
    return dict(parameters=[*named, [SPEED, "Float"]], speed=SPEED, head="Bip001 Head", start=_find(nodes, root["name"], start),
                gaits=[dict(motion=f"Motion/{motion}", heading=heading, mirrored=heading < 0) for motion, heading in GAITS],
                clips=list(clips.values()), nodes=list(nodes.values()))


def clip_list(right={}, left={}):
    """A controller without states, whose clips replace those of the same purpose. Each side maps clips to motions."""
    return dict(clips=[dict(name=name, motion=f"Motion/{motion}", mirrored=motions is left)
                       for motions in (right, left) for name, motion in motions.items()])


def save(plan, path):
    path.parent.mkdir(parents=True, exist_ok=True)
    path.with_suffix(".controller").write_text(json.dumps(plan))


def _condition(text):
    if " == " in text or " < " in text or " > " in text:
        name, sign, value = text.rsplit(" ", 2)
        return [name, sign, float(value)]
    return [text.lstrip("!"), "==" if text.startswith("!") else "!=", 0]


def _walk(node, path):
    """Yields copies of the nodes, because several states may share a transition."""
    copy = {key: value for key, value in node.items() if key not in ("name", "nodes")} | dict(path=path)
    copy |= {key: [dict(way) for way in node[key]] for key in ("transitions", "entries") if key in node}
    yield path, copy
    for inner in node.get("nodes", ()):
        yield from _walk(inner, f"{path}.{inner['name']}")


def _find(paths, origin, target):
    while origin:
        if f"{origin}.{target}" in paths:
            return f"{origin}.{target}"
        origin = origin.rpartition(".")[0]
    matches = [path for path in paths if path.endswith("." + target)]
    if len(matches) != 1:
        raise KeyError(f"'{target}' names {len(matches)} states")
    return matches[0]
