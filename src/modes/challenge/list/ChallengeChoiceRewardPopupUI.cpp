#include "modes/challenge/list/ChallengeChoiceRewardPopupUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/ItemToolTip.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Toggle.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/tables/ChallengeAITeamChoiceRewardTBL.h"
#include "modes/challenge/tables/ChallengeAITeamSettingTBL.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

using Challenge::ActionType;

/// One row of the popup: what users earn while their team is the opponent in a weekly challenge of that rank.
class ChallengeChoiceRewardItemUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELDS(label_RankType, lstItem); }

  void Apply(const ChallengeAITeamChoiceRewardTBL::Team& team) {
    const auto* settingData = ChallengeAITeamSettingTBL::GetData(ChallengeManager::Inst().teamSettingSeason, team.key);
    UIUtil::SetLabel(label_RankType, settingData ? settingData->GetRankString() : "");
    for (int column = 0; const Ref<Unit::ItemUnitUI>& cell : lstItem) {
      const ChallengeAITeamChoiceRewardData* step = AtOrEmpty(team.steps, column++);
      cell->SetActive(step != nullptr);
      if (!step) continue;
      cell->SetToolTip(&ItemToolTip::Inst());
      cell->Apply({step->defence_Item, step->defence_Value}, false);
    }
  }

 private:
  Ref<Label> label_RankType;
  /// One item for each column of the popup.
  std::vector<Ref<Unit::ItemUnitUI>> lstItem;
};

TEMPLATE("Challenge/Item/ChallengeChoiceRewardItemUI", ChallengeChoiceRewardItemUI)
TEMPLATE("Challenge/ChallengeChoiceRewardPopupUI", ChallengeChoiceRewardPopupUI)

Ref<ChallengeChoiceRewardPopupUI> ChallengeChoiceRewardPopupUI::Open() {
  auto popup = MainUI::ActiveUI<ChallengeChoiceRewardPopupUI>(UI::ChallengeChoiceRewardPopupUI,
                                                              "Challenge/ChallengeChoiceRewardPopupUI");
  popup->toggle_Action->Set(true);
  popup->SetList(ActionType::Action);
  return popup;
}

void ChallengeChoiceRewardPopupUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(toggle_Action, label_RewardTitle, unit_ScrollViewUI);
  METHOD(OnClickTab);
}

void ChallengeChoiceRewardPopupUI::Init() {
  constexpr StringId kWhenChosen{943039}, kAfterDays{943040};
  for (int day = 0; day < Count(label_RewardTitle); ++day)
    UIUtil::SetLabel(label_RewardTitle[day], Manage::Utility::GetStringFormat(day ? kAfterDays : kWhenChosen, day));
  unit_ScrollViewUI->MakeGameObjectPool(5, 1);
}

void ChallengeChoiceRewardPopupUI::SetList(ActionType actionType) {
  int term = ChallengeManager::Inst().teamChoiceRewardSeason;
  unit_ScrollViewUI->RemoveAll();
  for (const auto& team : ChallengeAITeamChoiceRewardTBL::GetDataByActionType(term, actionType))
    unit_ScrollViewUI->AddItem<ChallengeChoiceRewardItemUI>()->Apply(team);
  unit_ScrollViewUI->Reposition();
}

void ChallengeChoiceRewardPopupUI::OnClickTab() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  SetList(toggle_Action->value() ? ActionType::Action : ActionType::Simulation);
}
