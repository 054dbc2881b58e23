/*
 * Takes the fielders off the field after a play, or back to their places.
 * `ReserveAction_AfterRandomTime` stores the next action and the time when it is due. The Enter
 * methods then aim at the dugout or set the animation, while `UpdateLeaving` finishes the two
 * first-base endings once `ReachTime` has passed. Who made the catch, how he caught it and whether
 * the play was a strikeout decide the delay and the motion.
 */
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/fielding/Shorthand.h"

using namespace Fielding;
namespace Utility = Match::Utility;

namespace {

// On the first-base side: both ends of the dugout's steps, and the place where the catcher leaves the field.
constexpr Vec3 kDugoutNear{25, 0, 5}, kDugoutFar{30, 0, 10}, kCatcherExit{18, 0, -10};
/// Values of `SituationEndType`: back to the fielder's place, and two ways to jog off the field.
constexpr int kReturn = 1, kJogOff = 12, kTrotOff = 13;
/// A value of the catcher's `nCommonType`.
constexpr int kLeaveAfterStrikeOut = 3;

Vec3 OnHisSide(Vec3 point, const Match::Player& player) {
  // The points are given for the first-base side. The other dugout mirrors x, so (25, 0, 5)
  // becomes (-25, 0, 5).
  return Utility::Is1BDugOut(player.isHomeTeam) ? point : point * Vec3(-1, 1, 1);
}

INNING_END_EMOTION_TYPE MoodOf(const Match::Player& player) {
  return Utility::GetInningEndEmotionType(Info().homeScore(), Info().awayScore(), Info().inningScore(),
                                          player.isHomeTeam, Info().inning());
}

/// Seconds for which a fielder celebrates a catch that ends the inning.
std::optional<float> JoyTime(CatchMotion motion) {
  using namespace DefenseConst_No_TBL;
  using enum E_DEF_CATCH_TYPE_NEW;
  static const Map<CatchMotion, float> kTimes{
      {STAND1, Catch_Stand1_End_Joy_Time},
      {STAND2, Catch_Stand2_End_Joy_Time},
      {DOUBLE_STEP1, Catch_DoubleStep1_End_Joy_Time},
      {DOUBLE_STEP5, Catch_DoubleStep5_End_Joy_Time},
      {DOUBLE_STEP6, Catch_DoubleStep6_End_Joy_Time},
      {BACK_STEP1, Catch_BackStep1_End_Joy_Time},
      {BACK_STEP2, Catch_BackStep2_End_Joy_Time},
      {SLIDING1, Catch_Sliding1_End_Joy_Time},
      {FENSE_JUMP1, Catch_FenseJump1_End_Joy_Time},
      {FENSE_JUMP2, Catch_FenseJump2_End_Joy_Time},
  };
  if (IsAnyOf(motion, LINEDRIVE1, LINEDRIVE2, LINEDRIVE3, LINEDRIVE7)) return Catch_Linedrive1_End_Joy_Time;
  if (IsAnyOf(motion, LINEDRIVE4, LINEDRIVE5, LINEDRIVE6, LINEDRIVE8)) return Catch_Linedrive4_End_Joy_Time;
  const float* time = kTimes.Find(motion);
  // Empty for a motion without a time of its own, such as `HAND`; the caller then falls back on
  // the ordinary delay.
  return time ? std::optional(*time) : std::nullopt;
}

}  // namespace

void DefenseAI::ReserveAction_AfterRandomTime(DEFENSE_ACTION Action, bool bCallOnSpecialEnd) {
  ReserveDirectionAction = Action;
  if (Action == eDR_END_RETURN) {
    ReserveDirectionTime = now() + Random::Float(Const::Other_Player_Catch_End_Return_Min_Time,
                                                 Const::Other_Player_Catch_End_Return_Max_Time);
  }
  // Other actions keep the time already stored. A fielder in `eDR_1B_CATCH_GO_DUGOUT` is sent off
  // by `UpdateLeaving`, so he needs no delay here.
  if (Action != eDR_GO_DUGOUT || CurAction == eDR_1B_CATCH_GO_DUGOUT) return;

  std::optional<float> delay = Random::Float(Const::Go_Dugout_Start_Min_Time, Const::Go_Dugout_Start_Max_Time);
  if (m_Manager->play().CatchPlayerPosition == role()) delay = DugoutDelayAfterCatch(bCallOnSpecialEnd);
  // No delay means that he is about to celebrate, so the reservation is dropped until the
  // celebration asks again.
  if (!delay) {
    ReserveDirectionAction = eDR_NONE;
    return;
  }
  // A strikeout overrides the delay chosen so far for the pitcher and the catcher, and the catcher
  // leaves at once.
  if (Info().hitResult == Match::HitResult::StrikeOut && IsBattery(role())) {
    delay = role() == ePP_P ? Const::Go_Dugout_Strike_Out_Pitcher : 0;
  }
  ReserveDirectionTime = now() + *delay;
}

/// Seconds until the fielder who made the catch goes to the dugout. Empty if he will celebrate first. Once he begins to
/// celebrate, `ReserveAction_AfterRandomTime` asks again, with `bCallOnSpecialEnd`.
std::optional<float> DefenseAI::DugoutDelayAfterCatch(bool bCallOnSpecialEnd) const {
  if (!GetFlag(Param::SpecialCatchEnd)) return Const::Go_Dugout_Catch_Player_Time;
  // A dive gets its time at the first call; the other special endings wait for the call with
  // `bCallOnSpecialEnd`.
  if (IsAnyOf(CatchType, CatchMotion::DIVING1, CatchMotion::DIVING2, CatchMotion::DIVING3)) {
    return Const::Catch_Diving_Special_End_Joy_Time;
  }
  if (!bCallOnSpecialEnd) return {};
  return JoyTime(CatchType).value_or(Const::Go_Dugout_Catch_Player_Time);
}

void DefenseAI::EnterEndReturn() {
  // Set before the trigger, so that the animator finds the new value when it reacts.
  SetNumber(Param::SituationEndType, kReturn);
  Fire(Trigger::SituationEnd);
}

void DefenseAI::EnterEndThrow() { Fire(Trigger::SituationEnd); }

void DefenseAI::EnterCatchGoDugout() {
  ReserveDirectionAction = eDR_NONE;
  ReachTime = StartTime + Const::Base_Catch_Inning_End_Delay;
  if (baseCatchType == E_DEF_BASE_CATCH_TYPE_NEW::BASECATCH_7) {
    ReserveDirectionTime = StartTime + Const::Go_Dugout_Start_Max_Time;
  }
}

void DefenseAI::UpdateLeaving() {
  if (!IsAnyOf(CurAction, eDR_1B_SITUATION_END_THROW, eDR_1B_CATCH_GO_DUGOUT) || now() <= ReachTime) return;
  if (CurAction == eDR_1B_CATCH_GO_DUGOUT) {
    // The condition above stays true from one update to the next, so this flag lets the walk-off
    // be set up just once.
    if (!FirstTime(Flag::Stop)) return;
    AimAtDugout();
    SetUpGoDugout(true);
  } else if (FirstTime(Flag::Ready) && Game().ballMgr.ballType == BallType::CatchBall) {
    Game().ballMgr.CatchTheBall(m_Player->playerThrowHand);
  }
}

void DefenseAI::AimAtDugout() {
  // A random place between the ends of the steps spreads the fielders out: a draw of 0.5 gives
  // (27.5, 0, 7.5) before mirroring.
  TargetPosition =
      OnHisSide(role() == ePP_C ? kCatcherExit : Lerp(kDugoutNear, kDugoutFar, Random::Float(0, 1)), *m_Player);
}

void DefenseAI::EnterGoDugout() {
  AimAtDugout();
  if (Info().hitResult != Match::HitResult::StrikeOut || !IsBattery(role())) return SetUpGoDugout(false);
  role() == ePP_P ? SetupPitcherInningEnd() : SetupCatcherInningEnd();
}

void DefenseAI::SetUpGoDugout(bool isFirstBaseCatch) {
  if (m_Manager->play().CatchPlayerPosition == role()) {
    INNING_END_EMOTION_TYPE mood = MoodOf(*m_Player);
    auto special = isFirstBaseCatch ? Utility::Get1BEndMotionType(mood) : Utility::GetDEndMotionType(mood);
    // A type of 0 means that there is no special motion for this mood; he then leaves like the
    // fielders who did not make the catch.
    if (special.type != 0) return WalkOff(special.trigger, special.type);
  }
  WalkOff(Trigger::SituationEnd, CoinToss() ? kJogOff : kTrotOff);
}

void DefenseAI::WalkOff(Trigger trigger, int motion) {
  TurnToward(way(), 1);
  if (trigger != Trigger::SituationEnd) return;
  SetNumber(Param::SituationEndType, motion);
  FireAlone(Trigger::SituationEnd);
}

void DefenseAI::SetupPitcherInningEnd() {
  // If the strikeout has ended the game, the pitcher stays on the mound for the closing scene.
  if (Game().IsPitcherWalkOff(Info().outCount)) return;
  Utility::PitcherEndMotion motion = Utility::GetPSOEndMotionType(MoodOf(*m_Player));
  // `Trigger::Max` stands for no trigger. The motion may then name a situation of the pitcher
  // instead; if it names neither, nothing is started.
  if (motion.defTrigger != Trigger::Max) {
    WalkOff(motion.defTrigger, motion.triggerType);
  } else if (motion.PitcherSituationTrigger == E_PARAMETER_DEFENDER::tSituationP) {
    Game().playerMgr.SetDefSituation(ePP_P, motion.commonType, motion.commonDetailType);
  }
}

void DefenseAI::SetupCatcherInningEnd() {
  // Both numbers have to be in place before the trigger; the second tells on which side his dugout
  // is.
  SetNumber(E_PARAMETER_DEFENDER::nCommonType, kLeaveAfterStrikeOut);
  SetNumber(E_PARAMETER_DEFENDER::nCommonDetailType, Utility::Is1BDugOut(m_Player->isHomeTeam) ? 1 : 2);
  m_Player->parameter->SetParameterTRIGGER(E_PARAMETER_DEFENDER::tSituationC);
}
