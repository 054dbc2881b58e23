#pragma once

/// The first match, the roster editor and enchanting.
GAME_ENUM(TutorialKind, int, NONE = -1, InGame = 1, Roaster, Enchant)
