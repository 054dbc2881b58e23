#pragma once

GAME_ENUM(Ease, uint8_t, Linear, In, Out, InOut, OutBack, OutBounce)

/// Says how far a motion has come after the share `t` of its time: from 0 at the start to 1 at the end. `OutBack` goes
/// a little beyond 1 in between.
float Eased(Ease ease, float t);
