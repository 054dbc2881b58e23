#!/usr/bin/python3 -B
"""Draws the players without the game, to judge them by. Needs python3-opengl.

    contact_sheets.py OUT.png                  the outfits, whole and close
    contact_sheets.py OUT.png NAME ...         a strip for each take (named by its first clip) or family (a module of motions/)
    contact_sheets.py OUT.png NAME@YAW ...     the same from another side: 0 is the front, 90 his right
"""
import sys
from functools import cache
from pathlib import Path

sys.path.insert(0, str(Path(__file__).resolve().parents[1] / "content"))

import numpy as np
from athletes import catalogue, figures
from athletes.skeleton import INDEX, world
from athletes.skin import posed
from clubs import CLUBS
from models.gltf import Material
from models.shapes import sheet
from models.space import Z, angles, apply
from motions import FAMILIES, TAKES
from motions.solver import solve
from PIL import Image, ImageDraw
from pictures.canvas import Canvas
from render import Renderer

RENDERER = Renderer()
GLOSS = 0, 0, .08, .2, .5, .6, 1


@cache
def pieces(role, club, home, face, heavy=False):
    def material(paint, gloss):
        return Material(np.array(Image.fromarray(paint.pixels).convert("RGBA")), gloss)

    if role == "umpire":
        mesh, paint = figures.umpire(behind_plate=home)
        return [(mesh, material(paint, .08))]
    return [(figures.meshes(part.mesh, part.paint)[0], material(figures.sheet(part.paint), GLOSS[part.finish]))
            for part in catalogue.sample_outfit(role, CLUBS[club], home, face, heavy)]


@cache
def lawn():
    """Stripes half a metre wide, against which a sliding foot shows."""
    grass = Canvas(1, 2, 64).box().fill("4C9A45").rect(0, 0, 1, 1).fill("438C3F")
    grid = np.array([[(x, 0, z) for x in (-30, 30)] for z in (30, -30)])
    return [(sheet("lawn", grid, v=(0, 60)), Material(grass.pixels(), lit=False, tiled=True))]


def shots(size, name, times, look, yaw, height=2.6, centre=1.12):
    take = TAKES[name]
    clip = solve(take, np.union1d(np.arange(0, take.length, .01), times))
    for time in times:
        frame = np.searchsorted(clip.times, time)
        turns, places = world(clip.rotations[frame], clip.pelvis[frame])
        x, _, z = places[INDEX["Spine2"]]
        target = np.array([x, centre, z])
        eye, sun = target + apply(angles((yaw, -9, 0)), 8 * Z), apply(angles((yaw + 42, -48, 0)), Z)
        figure = [(posed(mesh, turns, places), material) for mesh, material in pieces(take.role, *look)]
        picture = RENDERER.picture(size, eye, target, np.degrees(height / 8), sun, lawn(), [(figure, 0)])
        ImageDraw.Draw(picture).text((5, 3), f"{name} {time:.2f}", "white")
        yield picture


def strip(name, yaw, row):
    take = TAKES[name]
    times = np.linspace(min(start for start, _ in take.cuts.values()), take.length, 9)
    for _, end in take.cuts.values():
        times[abs(times - end).argmin()] = end
    return list(shots((190, 215), name, times, (row * 3 % 10, row % 2 == 0, row % 6 + 1), yaw))


def outfits():
    whole = [("P_throw_2", 1.02, (0, True, 1), 60), ("B_wait", 0, (6, False, 3), 70), ("B_hit", .9, (7, True, 2, True), 210),
             ("HD_wait", 0, (2, False, 4), 25), ("J_strike", .4, (0, True, 1), 20), ("J_safe", .5, (0, False, 1), 20)]
    close = [("P_wait_2", 0, (4, True, 2), -15), ("stand", 0, (1, False, 4), 35), ("B_wait", 0, (6, False, 3), 10),
             ("HD_rise", .45, (8, True, 5), 40), ("HD_rise", .45, (8, True, 5), 160), ("J_stand", 0, (0, True, 1), -30)]
    return [[next(shots((300, 480), name, [time], *rest, 2.3, 1)) for name, time, *rest in whole],
            [next(shots((300, 340), name, [time], *rest, .9, 1.46)) for name, time, *rest in close]]


def main(file, *wanted):
    rows = []
    for name, _, yaw in (word.partition("@") for word in wanted):
        for take in [next(iter(take.cuts)) for take in FAMILIES[name]] if name in FAMILIES else [name]:
            rows.append(strip(take, float(yaw or 65), len(rows)))
    Image.fromarray(np.vstack([np.hstack(row) for row in rows or outfits()])).save(file)


if __name__ == "__main__":
    main(*sys.argv[1:])
