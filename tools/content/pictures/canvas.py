"""A short way to draw with cairo: name a shape, then paint it, as in `c.circle(8, 8, 6).fill(GOLD).stroke(INK, 1)`.

A paint is a colour, a list of colours (a gradient from the shape's top to its bottom) or a cairo pattern.
"""
import math
import re
from contextlib import contextmanager
from pathlib import Path

import cairo
import numpy as np
from PIL import Image

from .palette import WHITE, alpha, channels

HEADLINE, PLAIN = "Bebas Neue", "Roboto"
_CSS = Path("/usr/share/fonts-materialdesignicons-webfont/css/materialdesignicons.css").read_text()
_GLYPHS = {name: chr(int(code, 16)) for name, code in re.findall(r'\.mdi-([\w-]+):+before \{\s*content: "\\(\w+)"', _CSS)}


def _with_stops(gradient, colors):
    for index, color in enumerate(colors):
        offset, color = color if isinstance(color, tuple) else (index / (len(colors) - 1), color)
        gradient.add_color_stop_rgba(offset, *channels(color))
    return gradient


def linear(x0, y0, x1, y1, *colors):
    """The colours are spread evenly, or given as (offset, colour)."""
    return _with_stops(cairo.LinearGradient(x0, y0, x1, y1), colors)


def radial(x, y, radius, *colors):
    return _with_stops(cairo.RadialGradient(x, y, 0, x, y, radius), colors)


def polar(x, y, radius, degrees):
    """The point at an angle counted clockwise from straight up."""
    return x + radius * math.sin(math.radians(degrees)), y - radius * math.cos(math.radians(degrees))


class Canvas:
    """A picture measured in units, origin top left."""

    def __init__(self, width, height, scale=2):
        self.width, self.height = width, height
        self.surface = cairo.ImageSurface(cairo.FORMAT_ARGB32, round(width * scale), round(height * scale))
        self.pen = cairo.Context(self.surface)
        self.pen.scale(scale, scale)
        self.pen.set_line_cap(cairo.LINE_CAP_ROUND)
        self.pen.set_line_join(cairo.LINE_JOIN_ROUND)
        options = cairo.FontOptions()
        options.set_hint_style(cairo.HINT_STYLE_NONE)
        options.set_hint_metrics(cairo.HINT_METRICS_OFF)
        self.pen.set_font_options(options)

    def path(self, outline):
        """Takes the absolute commands M, L, Q, C and Z of SVG."""
        pen = self.pen
        pen.new_path()
        for command, text in re.findall(r"([MLQCZ])([^MLQCZ]*)", outline):
            v = [float(number) for number in text.split()]
            if command == "M":
                pen.move_to(*v)
            elif command == "L":
                for point in zip(v[::2], v[1::2]):
                    pen.line_to(*point)
            elif command == "C":
                pen.curve_to(*v)
            elif command == "Q":
                x, y = pen.get_current_point()
                pen.curve_to((x + 2 * v[0]) / 3, (y + 2 * v[1]) / 3, (v[2] + 2 * v[0]) / 3, (v[3] + 2 * v[1]) / 3, *v[2:])
            else:
                pen.close_path()
        return self

    def line(self, *points):
        self.pen.new_path()
        for point in points:
            self.pen.line_to(*point)
        return self

    def polygon(self, *points):
        self.line(*points).pen.close_path()
        return self

    def rect(self, x, y, width, height, radius=0):
        self.pen.new_path()
        left, top, right, bottom = x + radius, y + radius, x + width - radius, y + height - radius
        for quarter, corner in enumerate([(right, bottom), (left, bottom), (left, top), (right, top)]):
            self.pen.arc(*corner, radius, quarter * math.pi / 2, (quarter + 1) * math.pi / 2)
        self.pen.close_path()
        return self

    def box(self, radius=0, inset=0):
        """The whole canvas."""
        return self.rect(inset, inset, self.width - 2 * inset, self.height - 2 * inset, max(radius - inset, 0))

    def arc(self, x, y, radius, start, end):
        self.pen.new_path()
        self.pen.arc(x, y, radius, math.radians(start - 90), math.radians(end - 90))
        return self

    def circle(self, x, y, radius):
        return self.arc(x, y, radius, 0, 360)

    def ellipse(self, x, y, across, down):
        with self.at(x, y, (across, down)):
            return self.circle(0, 0, 1)

    def regular(self, x, y, radius, corners, turn=0):
        return self.polygon(*(polar(x, y, radius, turn + 360 * i / corners) for i in range(corners)))

    def star(self, x, y, radius, points=5, waist=0.5):
        return self.polygon(*(polar(x, y, radius * (waist if i % 2 else 1), 180 * i / points) for i in range(2 * points)))

    def text(self, text, x, y, size, font=HEADLINE, fit=math.inf, slant=0, align=0.5):
        """The outline of a text whose ink is centred on the point, narrowed to `fit`."""
        self.pen.new_path()
        self.pen.select_font_face(font, cairo.FONT_SLANT_NORMAL, cairo.FONT_WEIGHT_BOLD)
        self.pen.set_font_size(size)
        ink = self.pen.text_extents(text)
        with self.at(x, y):
            self.pen.transform(cairo.Matrix(min(1, fit / ink.width), 0, -slant, 1))
            self.pen.move_to(-ink.x_bearing - ink.width * align, -ink.y_bearing - ink.height / 2)
            self.pen.text_path(text)
        return self

    def glyph(self, name, x, y, size):
        """The outline of a symbol of the icon font."""
        self.pen.new_path()
        self.pen.select_font_face("Material Design Icons")
        self.pen.set_font_size(size)
        ink = self.pen.text_extents(_GLYPHS[name])
        self.pen.move_to(x - ink.x_bearing - ink.width / 2, y - ink.y_bearing - ink.height / 2)
        self.pen.text_path(_GLYPHS[name])
        return self

    def _take(self, paint):
        if isinstance(paint, list):
            _, top, _, bottom = self.pen.path_extents()
            paint = linear(0, top, 0, bottom, *paint)
        self.pen.set_source(cairo.SolidPattern(*channels(paint)) if isinstance(paint, str) else paint)

    def fill(self, paint=WHITE):
        self._take(paint)
        self.pen.fill_preserve()
        return self

    def stroke(self, paint=WHITE, width=1):
        self._take(paint)
        self.pen.set_line_width(width)
        self.pen.stroke_preserve()
        return self

    def glow(self, x, y, radius, color, strength=1, squash=1):
        fading = [(step / 8, alpha(color, strength * (1 - step / 8) ** 2.2)) for step in range(9)]
        with self.at(x, y, (1, squash)):
            self.circle(0, 0, radius).fill(radial(0, 0, radius, *fading))

    def rays(self, x, y, radius, color, count=14):
        paint = radial(x, y, radius, color, alpha(color, 0))
        for i in range(count):
            self.polygon((x, y), *(polar(x, y, radius, 360 * (i + side) / count) for side in (0, 0.45))).fill(paint)

    @contextmanager
    def at(self, x=0, y=0, scale=1, turn=0):
        self.pen.save()
        self.pen.translate(x, y)
        self.pen.rotate(math.radians(turn))
        self.pen.scale(*(scale if isinstance(scale, tuple) else (scale, scale)))
        yield
        self.pen.restore()

    def place(self, x, y, scale, draw, *arguments, turn=0):
        with self.at(x, y, scale, turn):
            draw(self, *arguments)

    def both_sides(self):
        """Runs a loop's body twice, the second time mirrored."""
        for side in (1, -1):
            with self.at(scale=(side, 1)):
                yield side

    @contextmanager
    def inside(self):
        """Paints only within the last shape."""
        with self.at():
            self.pen.clip()
            yield

    @contextmanager
    def erasing(self):
        with self.at():
            self.pen.set_operator(cairo.OPERATOR_DEST_OUT)
            yield

    @contextmanager
    def faded(self, opacity):
        self.pen.push_group()
        yield
        self.pen.pop_group_to_source()
        self.pen.paint_with_alpha(opacity)

    def paste(self, other, x, y, width, height):
        with self.at(x, y, (width / other.surface.get_width(), height / other.surface.get_height())):
            self.pen.set_source_surface(other.surface)
            self.pen.paint()

    def pixels(self):
        """Straight RGBA. Clear pixels take a neighbour's colour, so that filtering leaves no dark fringe."""
        self.surface.flush()
        size = self.surface.get_width(), self.surface.get_height()
        pixels = np.array(Image.frombuffer("RGBA", size, bytes(self.surface.get_data()), "raw", "BGRa", 0, 1))
        words = pixels.view("<u4")[..., 0]
        for rows in (words, words[::-1], words.T, words.T[::-1]):
            np.copyto(rows[1:], rows[:-1] & 0xFFFFFF, where=rows[1:] == 0)
        return pixels

    def save(self, out, path):
        write_png(self.pixels(), out / f"{path}.png")


def write_png(pixels, file):
    file.parent.mkdir(parents=True, exist_ok=True)
    Image.fromarray(pixels).save(file, compress_level=2)


def stamp(canvas, draw, *arguments):
    """Fills a canvas with a drawing that is made around the origin and 100 units wide."""
    with canvas.at(canvas.width / 2, canvas.height / 2, min(canvas.width, canvas.height) / 100):
        draw(canvas, *arguments)
    return canvas
