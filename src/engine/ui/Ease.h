#pragma once

GAME_ENUM(Ease, uint8_t, Linear, In, Out, InOut, OutBack, OutBounce)

/// Says how much of its way a motion has come when the part `t` of its time has passed. 0 gives 0 and 1 gives 1;
/// `OutBack` overshoots in between.
float Eased(Ease ease, float t);
