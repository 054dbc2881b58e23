"""The interface's colours, as content/Styles.xml names them, and the mixing of colours written as RRGGBB[AA]."""
NIGHT, SURFACE, RAISED, LINE = "070D1C", "111C35", "1C2B4D", "31466F"
PRIMARY, GOLD, DANGER, GOOD = "1E90FF", "FFC53D", "F0475B", "35D07F"
WHITE, MUTED, INK = "FFFFFF", "9DB0D3", "10182B"

GOLD_METAL = ["FFF3B8", "FFCB45", "D98A12"]
SILVER_METAL = ["FFFFFF", "C9D5E6", "8494AE"]
BRONZE_METAL = ["F7CDA4", "D08A4E", "8E5226"]


def channels(color):
    return [int((color + "FF")[i:i + 2], 16) / 255 for i in (0, 2, 4, 6)]


def mix(a, b, share):
    return "".join(f"{round(255 * (x + (y - x) * share)):02X}" for x, y in zip(channels(a)[:3], channels(b)))


def light(color, share=0.3):
    return mix(color, WHITE, share)


def dark(color, share=0.3):
    return mix(color, NIGHT, share)


def alpha(color, share):
    return f"{color[:6]}{round(255 * share):02X}"


def shaded(color):
    """The gradient of a surface lit from above."""
    return [light(color, 0.25), color, dark(color, 0.25)]
