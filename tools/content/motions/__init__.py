"""Every take, by the name of its first clip."""
from . import batting, catching, emotions, fielding, gaits, pitching, running, throwing, umpiring

FAMILIES = {family.__name__.split(".")[1]: family.TAKES
            for family in (gaits, pitching, batting, catching, fielding, throwing, running, umpiring, emotions)}
TAKES = {next(iter(take.cuts)): take for takes in FAMILIES.values() for take in takes}
