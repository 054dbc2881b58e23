"""Draws every atlas and picture into OUT. docs/look.md lists their names."""
import sys
from pathlib import Path

from pictures import badges, capsules, cards, common, crests, events, growth, items, logos, modes, offers, packs, portraits, posters, roulette, scouts, stadium, versus, words

for module in (common, crests, portraits, cards, badges, items, packs, stadium, logos, events, modes, posters, offers, roulette, scouts, capsules, versus, growth, words):
    module.make(Path(sys.argv[1]))
