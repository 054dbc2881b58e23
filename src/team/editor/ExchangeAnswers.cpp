/*
 * Handles the server's answers to exchanges in the roster editor. Each handler lets GProtocol
 * process the message, then refreshes the scene or shows a refusal that fits the request. Where
 * players may have entered or left the lineup, AfterChangeOfPlayers deals with the worn badges
 * first.
 */
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "team/badges/WornBadges.h"
#include "team/editor/TeamManageRosterScene.h"
#include "team/roster/RosterMessages.h"
#include "team/scene/TeamManageScene.h"

using namespace Net;

namespace {

constexpr StringId kTitle{925001}, kNotExchanged{925219}, kPositionsKept{925220}, kOrderKept{925221},
    kLineupNotSaved{925229};

void RefreshOrRefuse(const Ref<TeamManageScene>& scene, Result result, StringId refusal) {
  result.isOK() ? scene->Refresh() : RefuseInBox(result, {{kAnyOther, refusal}}, kTitle);
}

void AfterChangeOfPlayers(const Ref<TeamManageScene>& scene, Result result, const GProtocol::BadgeBonus& before,
                          StringId refusal) {
  // Called for a refusal too, so it stands outside the test for success.
  WornBadges::Inst().OnExchanged(result.isOK());
  // Compares the old bonus with the one the same roster has now, so an exchange that leaves it
  // unchanged reports nothing.
  if (result.isOK() && GProtocol::BadgeBonus::Of(before.rosterNo) != before) WornBadges::ReportBonus(before.rosterNo);
  RefreshOrRefuse(scene, result, refusal);
}

}  // namespace

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_SWAPLINEUP) {
  RefreshOrRefuse(scene, GProtocol::OnRecv_A_TEAMCARD_SWAPLINEUP(in), kOrderKept);
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_SWAPLINEUP_POSITION) {
  RefreshOrRefuse(scene, GProtocol::OnRecv_A_TEAMCARD_SWAPLINEUP_POSITION(in), kPositionsKept);
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_SWAPINVEN) {
  // Filled in by the receiving call, and so usable only after it.
  GProtocol::BadgeBonus before;
  Result result = GProtocol::OnRecv_A_TEAMCARD_SWAPINVEN(in, before);
  AfterChangeOfPlayers(scene, result, before, kNotExchanged);
}

SCENE_ANSWER(TeamManageScene, A_LINEUP_OPTIMIZE) {
  GProtocol::BadgeBonus before;
  Result result = GProtocol::OnRecv_A_LINEUP_OPTIMIZE(in, before);
  AfterChangeOfPlayers(scene, result, before, kLineupNotSaved);
}

SCENE_ANSWER(TeamManageScene, A_TEAMSTAFF_SWAPINVEN) {
  Result result = GProtocol::OnRecv_A_TEAMSTAFF_SWAPINVEN(in);
  auto editor = scene->Shown<TeamManageRosterScene>();
  // The editor may no longer be shown when the answer arrives, hence the test; its lineup type is
  // set before Refresh runs.
  if (result.isOK() && editor) editor->setInfo.SetLineupType(editor->playerView());
  RefreshOrRefuse(scene, result, kNotExchanged);
}
