/*
 * Shows what a finished half-inning brought. Open activates the screen and fills it in three
 * steps: SetHalf reads the live game score, while SetEarnings and SetPrizes use only the server's
 * reward. OnEnter hides the screen again in states other than GameEnd and GameExit.
 */
#include "modes/turnversus/match/GameTurnVersusResultUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/scene/FieldList.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/presentation/score/GameActionInningChangeUI.h"
#include "modes/turnversus/TurnVersusRecords.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "team/widgets/TrophyUnitUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemLists.h"

TEMPLATE("GamePlay/Panel/TurnVersusResultUI", GameTurnVersusResultUI)

using namespace Manage::Utility;

void GameTurnVersusResultUI::Describe(Fields& f) {
  FIELDS(item_InningInfo, go_EventGroup, uiItems, uiTrophyUnit, label_Title, label_Score, label_AddPoint, label_Reward,
         label_TrainingPoint, label_Event, label_Desc, label_NoTrophy);
}

void GameTurnVersusResultUI::OnEnter(StateType state) {
  if (state != StateType::GameEnd && state != StateType::GameExit) SetActive(false);
}

void GameTurnVersusResultUI::Open(const TurnVersus::MatchReward& reward) {
  SetActive(true);
  AppSound::PlayRandomBGM();
  SetHalf();
  SetEarnings(reward);
  SetPrizes(reward);
}

void GameTurnVersusResultUI::SetHalf() {
  constexpr StringId kRunsScored{910086};
  // The title and the runs come from the current half of the live score, so Open must run before
  // the game moves on to the next half.
  const Match::GameScore& score = *gameMgr().gameInfo.gameScore;
  UIUtil::SetLabel(label_Title, Format("{0} · {1}", TurnVersus::Utility::GetHalfName(score.inning, score.inningType),
                                       AsTyped(gameMgr().userTeam().teamInfo->teamName)));
  UIUtil::SetLabel(label_Score, GetStringFormat(kRunsScored, score.inningScore()));
  item_InningInfo->Apply();
}

void GameTurnVersusResultUI::SetEarnings(const TurnVersus::MatchReward& reward) {
  constexpr StringId kOthersTurn{910333}, kMatchOver{910334}, kEventBonus{915090};
  UIUtil::SetLabel(label_AddPoint, Format("+{0}", reward.addActivePoint));
  // A reward without a valid item shows a dash in place of a name.
  UIUtil::SetLabel(label_Reward, reward.rewardItem.isValid() ? GetItemName(reward.rewardItem) : "-");
  UIUtil::SetLabel(label_TrainingPoint, GetMoneyText(reward.trainingPoint));
  UIUtil::SetLabel(label_Event, GetStringFormat(kEventBonus, reward.eventRatio));
  // A ratio of 0 means no bonus to show, so the whole group is hidden.
  go_EventGroup->SetActive(reward.eventRatio > 0);
  UIUtil::SetLabel(label_Desc, reward.isMatchEnd ? kMatchOver : kOthersTurn);
}

void GameTurnVersusResultUI::SetPrizes(const TurnVersus::MatchReward& reward) {
  std::vector<ItemUnit> items;
  // Collected in a local list, which leaves the reward unchanged.
  for (const ItemUnit& item : reward.lstReward) AddItemUnit(items, item);
  uiItems->Apply(items);
  UIUtil::SetActive(label_NoTrophy, reward.lstTrophy.empty());
  uiTrophyUnit->SetActive(!reward.lstTrophy.empty());
  // Only the last trophy is shown: of three, the third. The check is needed because back() must
  // not be called on an empty list.
  if (!reward.lstTrophy.empty()) uiTrophyUnit->Apply(reward.lstTrophy.back(), 1);
}
