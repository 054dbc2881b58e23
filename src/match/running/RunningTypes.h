#pragma once

/// What a runner, or a batter who runs, is doing.
GAME_ENUM(AttackStatus, int, none, wait, run, reach, turn, steal, returnbase, moveDugout, halfway, moveStop, leadreturn,
          homebaseEnoughReach, runSlowmovePos, walkTo1B, runStop, max)

/// The motion with which a runner arrives at a base; the animation controller reads it as `nReachType`.
GAME_ENUM(ReachType, int, none, finish_safe, finish_out, overrun_return1, overrun_return2, sld_head_first, sld_bent_leg,
          sld_base_touchHB, sld_bent_legHB_3B, sld_head_firstHB, UnUsed, lead_sliding, lead_stand, move_stop, breakRun,
          baseIn_normal, fullRun_HB, sld_bent_legHB_1B, finish_safe_normal, return_short_base, Base1B_Compete)

/// Which bases are occupied.
GAME_ENUM(BaseRunnerState, int, Any = -1, None = 0, Base1B, Base2B, Base3B, Base1B2B, Base1B3B, Base2B3B, BaseFull,
          Total)

/// Home plate, as the last base that a runner reaches. The bases are counted from the batter's box, which is 0.
constexpr int kHomeBase = 4;
