#pragma once

/// The fixed distances (metres) and times (seconds) of the running motions.
namespace AttackerConst_No_TBL {

// Metres before the base at which each motion of arrival starts.
constexpr float g_finish_safeDist = 1.5f;
constexpr float g_overrun_return1Dist = 1.7f;
constexpr float g_overrun_return2Dist = 4;
constexpr float g_sld_head_firstDist = 5;
constexpr float g_sld_bent_legDist = 3.5f;
constexpr float g_sld_base_touchHBDist = 5;
constexpr float g_sld_bent_legHB_3BDist = 3.5f;
constexpr float g_sld_bent_legHB_1BDist = 3.5f;
constexpr float g_sld_head_firstHBDist = 5;
constexpr float g_lead_slidingDist = 3.5f;
constexpr float g_lead_crabjumpDist = 0.3f;
constexpr float g_lead_standDist = 5;
constexpr float g_lead_stand_TagUpDist = 0.75f;
constexpr float g_move_stopDist = 1.8f;
constexpr float g_breakRunDist = 0.2f;
constexpr float g_baseIn_normalDist = 5.5f;
constexpr float g_fullRun_HBDist = 0.1f;
constexpr float g_finish_safe_normalDist = 0.1f;
constexpr float g_AIOverrunCheckFadeTime = 5;

// When a runner comes within the first distance of his base, he slides if the ball is within the second distance of
// that base, or is about to be thrown there.
constexpr float g_fBaseReachMotionCheckDist = 7;
constexpr float g_fBaseReachMotionSlidingCheck = 20;

constexpr float g_fLeadDefaultDist = 3;
constexpr float g_fLeadReturnSlidingDist = 4;
constexpr float g_fLeadReturnSlidingDist2 = 5;
constexpr float g_LeadReturnCrabTime = 1.3f;
constexpr float g_LeadAddBackTime = 1;
/// Seconds after the start of a pick-off throw at which a stealing runner sets off.
constexpr float g_HoldStealDelay = 0.5f;

// A play is close if ball and runner arrive within this many seconds of each other.
constexpr float g_CompeteTime = 0.3f;
constexpr float g_CompeteCameraMinDistance = 6;

constexpr float g_fMustOverrunpathRunHitLR = 40;
constexpr int g_OverrunDistCheckSectionCount = 20;

constexpr float g_homebaseEnoughReachTime = 8;
constexpr float g_runSlowmovePosRotTime = 0.8f;
constexpr float g_walkTo1BRotTime = 0.6f;

}  // namespace AttackerConst_No_TBL
