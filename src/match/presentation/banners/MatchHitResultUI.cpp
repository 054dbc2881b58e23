#include "match/presentation/banners/MatchHitResultUI.h"

#include "app/text/TextUtility.h"
#include "match/core/GameManager.h"
#include "match/core/GameUtil.h"
#include "match/core/Team.h"
#include "match/modules/PlayScorer.h"
#include "match/presentation/SituationText.h"
#include "match/presentation/banners/MatchHitResultItem.h"
#include "match/presentation/controls/PitchCall.h"
#include "match/presentation/widgets/FlightDistance.h"
#include "ui/screens/UIUtil.h"

using Match::TurnResult;

TEMPLATE("GamePlay/Panel/HitResultUI", MatchHitResultUI)

void MatchHitResultUI::Describe(Fields& f) {
  FIELDS(item_Results, item_Play, object_Pitch, label_BallType, label_BallSpeed, object_PStrike, object_Looking);
}

void MatchHitResultUI::Init() {
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnTurnResult, this, &MatchHitResultUI::OnTurnResult);
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnPlayNamed, this, &MatchHitResultUI::OnPlayNamed);
  Reset();
}

bool MatchHitResultUI::IsShownIn(StateType state) const {
  using enum StateType;
  if (state == TurnEnd) return isActive();
  return state == PitchAndSteal || IsBetween(state, Hit, ControlEnd) || state == HomeRun;
}

void MatchHitResultUI::OnEnter(StateType state) {
  if (state == StateType::PitchAndSteal) {
    Reset();
    UIUtil::SetActive(object_Pitch, false);
  }
  if (state == StateType::Hit || state == StateType::ThrowEnd) TellPitch();
  PlayScreen::OnEnter(state);
}

void MatchHitResultUI::TellPitch() {
  const Match::GameInfo& info = gameMgr().gameInfo;
  if (!gameMgr().isViewGame() || info.pitch.isIBB) return;
  UIUtil::SetLabel(label_BallType, Match::PitchName(info.pitch.pitchID));
  UIUtil::SetLabel(label_BallSpeed, Match::PitchSpeedText(Match::GameUtil::CalcPitchSpeedForUI(info.pitch.ballSpeed)));
  UIUtil::SetActive(object_Pitch, true);
}

void MatchHitResultUI::Reset() {
  for (const Ref<MatchHitResultItem>& item : item_Results) item->SetActive(false);
  UIUtil::SetActive(item_Play, false);
  UIUtil::SetActive(object_PStrike, false);
  UIUtil::SetActive(object_Looking, false);
}

void MatchHitResultUI::OnTurnResult(TurnResult result, Ref<Match::Player> player) {
  const Match::GameManager& match = gameMgr();
  bool isStrikeOut = result == TurnResult::StrikeOut;
  Reset();
  bool isCallOnPlay = match.GetGameState() >= StateType::Control;
  if (isCallOnPlay) UIUtil::SetActive(object_Pitch, false);
  for (const Ref<MatchHitResultItem>& item : item_Results) {
    if (item->enum_Result != result) continue;
    item->Set(player, (isStrikeOut ? match.defenseTeam : match.attackTeam)->teamInfo->teamID);
    item->SetRecord(player ? GetRecord(*player, result) : "");
    item->SetActive(true);
  }
  if (isStrikeOut && (match.isManualGame() || match.isViewGame()))
    UIUtil::SetActive(match.gameInfo.swing.isSwing ? object_PStrike : object_Looking, true);
}

void MatchHitResultUI::OnPlayNamed(Match::GameSituationType play) {
  if (!item_Play) return;
  // A run that ends the game has hidden this screen already, but the play's banner is still to be shown.
  SetActive(true);
  Reset();
  UIUtil::SetActive(object_Pitch, false);
  item_Play->SetRecord(Unit::Utility::GetResultFromSituationType(play));
  item_Play->SetActive(true);
}

std::string MatchHitResultUI::GetRecord(const Match::Player& player, TurnResult result) {
  constexpr StringId kStrikeoutNo{910084}, kStolenBaseNo{910085}, kHomeRunNo{910083};
  using Manage::Utility::GetStringFormat;
  const Match::GameManager& match = gameMgr();
  // The home run race has already shown the distance, which it counts up while the ball flies.
  if (match.isHomerunMode()) return "";
  if (match.isHomerunDerby()) return Match::DistanceText(match.gameInfo.impactDistance);
  if (!player.recorder || match.isTurnVersus() || match.isAllStar()) return "";
  const Match::PlayerRecorder& book = *player.recorder;
  if (result == TurnResult::StrikeOut)
    return GetStringFormat(kStrikeoutNo, book.GetRecord(PitcherRecord::Type::PStrikeOut) + 1);
  if (match.isNetworkGame()) return "";
  if (result == TurnResult::Safe)
    return GetStringFormat(kStolenBaseNo, book.GetTotalRecord(BatterRecord::Type::StealSuccess) + 1);
  if (result == TurnResult::Homerun || result == TurnResult::Grandslam)
    return GetStringFormat(kHomeRunNo, book.GetTotalRecord(BatterRecord::Type::Homerun) + 1);
  return "";
}
