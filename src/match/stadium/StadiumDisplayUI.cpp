/*
 * Switches the scoreboard between the batter's details and the home run effect as the match
 * changes state. OnEnter brings the line score up to date for each state, then fills and shows
 * infoGroup through ShowBatter and Apply, clears it, or hands over to effGroup. Init has to run
 * before a batter is shown, because it creates the recUI that writes his average.
 */
#include "match/stadium/StadiumDisplayUI.h"

#include "cards/PlayerBase.h"
#include "cards/resources/CardUtility.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Picture.h"
#include "match/actors/Player.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/records/RecordUtility.h"
#include "match/stadium/StadiumLineScore.h"

COMPONENT(StadiumDisplayUI)

using namespace Match;

void StadiumDisplayUI::Describe(Fields& f) {
  FIELDS(infoGroup, effGroup, effHR, effGS, lineScore, playerFirstName, playerLastName, playerAVG, playerAVGTitle,
         playerPhoto);
}

void StadiumDisplayUI::Init() {
  recUI = object().Add<Unit::PlayerRecordUI>();
  recUI->AddUI(UnitEnum::PlayerRecord::B_AVG, playerAVG, nullptr);
}

void StadiumDisplayUI::OnEnter(StateType state) {
  lineScore->Refresh();
  switch (state) {
    case StateType::BatterAdmission:
    case StateType::ChangePlayer:
      // If there is no batter to show, the case goes on into the ones below, which blank the
      // screen.
      if (ShowBatter()) return;
      [[fallthrough]];
    case StateType::StartWait:
    case StateType::Wait:
    case StateType::MatchInfo:
    case StateType::AttackLineupInfo:
    case StateType::DefenseLineupInfo:
    case StateType::ChangeInning:
    case StateType::GameEnd:
      ClearDisplay();
      infoGroup->SetActive(false);
      return effGroup->SetActive(false);
    case StateType::TurnEnd:
      // Only the two effects go out; effGroup itself stays active until one of the clearing states
      // above.
      return DeActiveEffect();
    case StateType::HomeRun:
      infoGroup->SetActive(false);
      return ShowHREffect(Instance::gameMgr->gameInfo.turnResult == TurnResult::Grandslam);
    default:
      return;
  }
}

bool StadiumDisplayUI::ShowBatter() {
  Ptr<Team> team = Instance::gameMgr->attackTeam;
  Ref<Player> batter = team ? team->curBatter() : nullptr;
  if (!batter || !batter->playerBase) return false;
  const PlayerBase& card = *batter->playerBase;
  // A card without a photo in its data is shown only if isMyPlayer is set.
  if (card.playerData->playerPhoto.empty() && !card.isMyPlayer) return false;
  Apply(card);
  return true;
}

void StadiumDisplayUI::Apply(const PlayerBase& baseData) {
  playerFirstName->SetText(baseData.firstName());
  playerLastName->SetText(baseData.lastName());
  playerPhoto->texture = Card::Utility::GetCardTexture(UnitEnum::Size::Large, baseData);
  recUI->Apply(Manage::Utility::GetRecord(true));
  // ClearDisplay hides this title, so it has to be shown again for each batter.
  playerAVGTitle->object().SetActive(true);
  infoGroup->SetActive(true);
  SetActive(true);
}

void StadiumDisplayUI::ClearDisplay() {
  for (const Ref<Label>& label : {playerFirstName, playerLastName, playerAVG}) label->SetText("");
  playerPhoto->texture = nullptr;
  playerAVGTitle->object().SetActive(false);
}

void StadiumDisplayUI::ShowHREffect(bool bGrandSlam) {
  ClearDisplay();
  // Both are set each time, so that nothing is left over from an earlier home run of the other
  // kind.
  effGS->SetActive(bGrandSlam);
  effHR->SetActive(!bGrandSlam);
  effGroup->SetActive(true);
}

void StadiumDisplayUI::DeActiveEffect() {
  effGS->SetActive(false);
  effHR->SetActive(false);
}
