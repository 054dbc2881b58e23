#pragma once

#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Utility.h"
#include "match/fielding/DefenseAI.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/fielding/tables/AIDefenseConstTBL.h"
#include "match/fielding/tables/DefenseConst_No_TBL.h"
#include "match/physics/BallManager.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"

/// Short names for the source files of the fielders and their planner. Headers don't include this file.
namespace Fielding {

using enum DEFENSE_ACTION;
using enum E_PLAYER_POSITION;
using Role = E_PLAYER_POSITION;
using Base = DEFENSE_ACTION_BASE;
using Side = BALL_CATCH_DIRECTION;
using HitKind = HITBALL_CATCH_TYPE;
using CatchMotion = E_DEF_CATCH_TYPE_NEW;
using ThrowMotion = E_DEF_THROW_TYPE_NEW;
using Flag = DefenseValueType;
using Trigger = E_DEF_ANIMATOR_TRIGGER;
using Param = E_DEF_ANIMATOR_PARAM;
using Figure = AIDefenseConstantsType;
namespace Const = DefenseConst_No_TBL;
using Match::EditInfo;
using Match::Game;
using Match::Info;
using Match::Utility::ExtendVector;
using Match::Utility::SetVectorDist;

inline BallPhysics& matchBall() { return Game().ballMgr.ballPhysics; }
inline AttackAIManager& runners() { return *Game().playerMgr.runnerMgr; }

inline float Tuning(Figure key) { return AIDefenseConstTBL::GetData(key); }
/// A value between `best` and `worst`, depending on a player's stat.
inline float Scaled(Figure best, Figure worst, float stat, bool isLimited = false) {
  return Match::Utility::CalcStatus(Tuning(best), Tuning(worst), stat, isLimited);
}

inline Vec3 BasePos(Base base) { return Match::Utility::GetBasePos(ToInt(base)); }
inline float GroundDistance(Vec3 a, Vec3 b) { return std::hypot(a.x - b.x, a.z - b.z); }
inline float DistanceFromHome(Vec3 point) { return std::hypot(point.x, point.z); }
inline bool IsBeyondInfield(Vec3 point) { return DistanceFromHome(point) > Tuning(Figure::Infielder_Distance_Limit); }
constexpr bool IsOutfielder(Role role) { return role >= ePP_LF && role <= ePP_RF; }
constexpr bool IsBattery(Role role) { return role == ePP_P || role == ePP_C; }
/// Seconds until a fielder can set out: the pitcher and the catcher first have to finish the pitch.
inline float StartDelay(const DefenseAI& fielder) {
  return IsBattery(fielder.role()) ? Const::Default_CatcherPitcher_Delay : 0;
}

/// True for a fair ball that leaves the park, in the air or on a bounce.
inline bool IsOutOfThePark() {
  return !Info().isFoul && IsAnyOf(Info().hitResult, Match::HitResult::Homerun, Match::HitResult::GroundDouble);
}
inline HitKind OutfieldFlyKind(Vec3 catchPoint) {
  return DistanceFromHome(catchPoint) > Const::Long_Hit_Dist ? HitKind::EasyOutfieldFly_Long
                                                             : HitKind::EasyOutfieldFly_Short;
}
inline HitKind OutfieldHitKind(Vec3 catchPoint) {
  return GroundDistance(catchPoint, BasePos(Base::Base2)) > Const::Long_Hit_Dist ? HitKind::OutfieldHit_Long
                                                                                 : HitKind::OutfieldHit_Short;
}

/// True if the runner is neither out nor home.
inline bool IsAlive(const Ref<PlayerAIAttack>& runner) {
  return runner && !runner->play().isOut && !runner->play().isScore;
}
/// `StandingOn` and `ReturningTo` only work for first, second and third base.
constexpr E_RUN_STATE StandingOn(Base base) { return E_RUN_STATE(ToInt(E_RUN_STATE::OnBase1B) + ToInt(base) - 1); }
constexpr E_RUN_STATE ReturningTo(Base base) { return E_RUN_STATE(ToInt(E_RUN_STATE::Return1B) + ToInt(base) - 1); }
constexpr E_RUN_STATE RunningTo(Base base) { return E_RUN_STATE(ToInt(base)); }

inline bool CoinToss() { return Random::Float(0, 2) > 1; }

}  // namespace Fielding
