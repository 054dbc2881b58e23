#pragma once

GAME_ENUM(Ease, uint8_t, Linear, In, Out, InOut, OutBack, OutBounce)

/// 0 gives 0 and 1 gives 1; `OutBack` overshoots in between.
float Eased(Ease ease, float t);
