/*
 * Lists the reward steps for the season's level and ticks those that the user's home runs have
 * reached. Init builds the steps once from the table. At the start of a pitch, Apply updates which
 * are earned and sets isResetPos, and the next OnLateUpdate scrolls to the last one reached. Steps
 * that lie further down wait for OnCenter before their tick appears.
 */
#include "modes/season/derby/match/HRDerbyRewardUI.h"

#include "economy/items/widgets/ItemIconUI.h"
#include "engine/layout/Template.h"
#include "engine/ui/CenterOnChild.h"
#include "engine/ui/ScrollView.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/modules/homerun/HRDerby.h"
#include "match/presentation/widgets/FlightDistance.h"
#include "modes/season/SeasonModeInfo.h"
#include "modes/season/derby/match/HRDerbyScreen.h"
#include "modes/season/tables/SeasonHomerunTables.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Homerun/RewardStep", HRDerbyRewardItemUI)
COMPONENT(HRDerbyRewardUI)

void HRDerbyRewardItemUI::Describe(Fields& f) { FIELDS(unit_ItemIcon, label_HRCount, sprite_CheckIcon); }

void HRDerbyRewardItemUI::Apply(const SeasonHomerunReward& step, bool isMoveObj) {
  hrCount = step.number;
  isMove = isMoveObj;
  UIUtil::SetLabel(label_HRCount, std::to_string(hrCount));
  // A step can come without an item: an ID of 0 or less hides the icon and is not looked up.
  unit_ItemIcon->SetActive(step.item.itemID > 0);
  unit_ItemIcon->SetCollider(false);
  if (step.item.itemID > 0) unit_ItemIcon->Apply(step.item.itemID, false);
  // Comes after hrCount and isMove are set, as it reads both. With no home runs yet, a step that
  // asks for at least one starts without a tick.
  SetRecv(0);
}

void HRDerbyRewardItemUI::SetRecv(int accHrCount) {
  isRecv = accHrCount >= hrCount;
  // Taking a tick away does not wait for the scrolling; only an earned step further down keeps its
  // old look until OnCenter.
  if (!isRecv || !isMove) OnCenter();
}

void HRDerbyRewardItemUI::OnCenter() const { UIUtil::SetActive(sprite_CheckIcon, isRecv); }

void HRDerbyRewardUI::Describe(Fields& f) {
  FIELDS(label_DistanceInfo, uiScrollView, uiCenter, gameObject_RewardComplete, gameObject_Rematch);
  METHOD(OnCenter);
}

void HRDerbyRewardUI::Init() {
  constexpr int kStepsInViewAtFirst = 2;
  auto season = Match::Instance::dataMgr->GetGameModeInfo<SeasonModeInfo>();
  // Without the season's info there are no steps, which is why Apply tests for an empty list
  // before it looks at the last one.
  if (!season) return;
  uiScrollView->MakeGameObjectPool(1, 1);
  for (const SeasonHomerunReward* step : SeasonHomerunNumberRewardTBL::GetData(season->seasonLevel)) {
    steps.push_back(uiScrollView->AddItem<HRDerbyRewardItemUI>());
    // The count includes the step just added, so the first two get false and the third and later
    // ones true.
    steps.back()->Apply(*step, Count(steps) > kStepsInViewAtFirst);
  }
}

void HRDerbyRewardUI::Apply() {
  const Match::HRDerby& derby = HRDerbyScreen::derby();
  Ptr<Match::HRDerbyRound> round = derby.GetPlayerRound();
  if (gameMgr().GetGameState() != StateType::PitchAndSteal || !round || !round->isValid()) return;
  const Match::HRDerbyPlayerEx& user = *round->GetUserPlayer();
  bool isRematch = derby.info.isDrawRound;
  // A rematch adds nothing to the rewards: with a homerunCount of 7 and 3 home runs in this match
  // the total is 10, but in a rematch it stays 7.
  RefreshRewardList(derby.info.homerunCount + (isRematch ? 0 : user.totalCount));
  RefreshDistRecord(user.curDistance, user.maxDistance);
  gameObject_RewardComplete->SetActive(!isRematch && !steps.empty() && steps.back()->isRecv);
  gameObject_Rematch->SetActive(isRematch);
}

void HRDerbyRewardUI::RefreshRewardList(int accHrCount) {
  for (const auto& step : steps) step->SetRecv(accHrCount);
  isResetPos = true;
}

void HRDerbyRewardUI::RefreshDistRecord(float currDist, float bestDist) {
  UIUtil::SetLabel(label_DistanceInfo,
                   Format("{0} ({1})", Match::DistanceText(currDist), Match::DistanceText(bestDist)));
}

void HRDerbyRewardUI::OnLateUpdate() {
  if (!std::exchange(isResetPos, false)) return;
  // The count serves as a position, which needs the steps in rising order of home runs. With steps
  // at 1, 3 and 5 and a total of 4, two are reached, and the last of them is at index 1.
  int reached = std::ranges::count_if(steps, [](const auto& step) { return step->isRecv; });
  if (reached == 0) return uiScrollView->ResetPosition();
  if (steps[reached - 1]->isMove) uiCenter->CenterOn(steps[reached - 1]->object());
  // If the list is not moving, there is no scrolling to wait for, so the ticks are brought up to
  // date at once.
  if (!uiScrollView->scrollView()->isMoving()) OnCenter();
}

void HRDerbyRewardUI::OnCenter() {
  for (const auto& step : steps) step->OnCenter();
}
