"""The ten clubs of the made-up league, for the scripts that draw them and fill their tables."""
from collections import namedtuple

Club = namedtuple("Club", "number code city name color accent")

CLUBS = [
    Club(1, "HAR", "Harborview", "Anchors", "1F5FBF", "F2C14E"),
    Club(2, "EMB", "Emberton", "Foxes", "E8622C", "FFF1DC"),
    Club(3, "PIN", "Pinecrest", "Owls", "1E8A5A", "E9F5C9"),
    Club(4, "IRO", "Ironvale", "Hammers", "5B6B7F", "FFB347"),
    Club(5, "SOL", "Solana", "Comets", "E0A514", "2A2350"),
    Club(6, "NOR", "Northgate", "Glaciers", "2BA8D6", "FFFFFF"),
    Club(7, "RED", "Redmesa", "Scorpions", "C62B3E", "FFD9A0"),
    Club(8, "VIO", "Violet Bay", "Krakens", "6C43C4", "7FF0DD"),
    Club(9, "THU", "Thunder Falls", "Bolts", "23306B", "FFE23F"),
    Club(10, "COR", "Coral Coast", "Turtles", "12A39A", "FF8F7A"),
]

ALL_STARS = [
    Club(96, "SRA", "Sunrise", "All-Stars", "C62B3E", "FFF1DC"),
    Club(97, "SSA", "Sunset", "All-Stars", "1F4FAF", "FFD9A0"),
]
