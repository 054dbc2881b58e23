#include "modes/challenge/list/ChallengeWeeklyChoicePopupUI.h"

#include "cards/utility/CompareUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "modes/challenge/ChallengeManager.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

using Challenge::ActionType;

/// One team of the week; the first of each class stands out.
class ChallengeTeamItemUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELDS(label_RankType, label_TeamName, unit_TeamInfoUI, go_TopRank); }

  void Apply(const Challenge::ListInfo& entry) {
    constexpr float kTint = 0.8f;
    unit_TeamInfoUI->SetTeamColorFromTeamID(entry.teamID(), kTint);
    unit_TeamInfoUI->SetTeamEmblemFromTeamID(entry.teamID(), UnitEnum::TeamEmblem::Emblem_Base);
    UIUtil::SetLabel(label_RankType, entry.GetRankString());
    UIUtil::SetLabel(label_TeamName, entry.GetTeamName());
    go_TopRank->SetActive(entry.rank == 1);
  }

 private:
  Ref<Label> label_RankType, label_TeamName;
  Ref<Unit::TeamInfoUI> unit_TeamInfoUI;
  Ref<Object> go_TopRank;
};

/// The teams of one kind of challenge.
class ChallengeWeeklyChoiceUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELDS(label_Title, sprite_Title, unit_ScrollViewUI); }

  void Apply(ActionType actionType) {
    SetActionType(actionType);
    SetList(actionType);
  }

 private:
  void SetActionType(ActionType actionType) {
    constexpr StringId kActionChallenges{943027}, kSimulationChallenges{943028};
    bool isAction = actionType == ActionType::Action;
    UIUtil::SetLabel(label_Title, isAction ? kActionChallenges : kSimulationChallenges);
    UIUtil::SetSprite(sprite_Title, isAction ? "icon_bat" : "icon_chart");
  }

  void SetList(ActionType actionType) {
    auto entries = ChallengeManager::Inst().GetListInfosByActionType(actionType);
    Sort(entries, [](auto& left, auto& right) { return Manage::Utility::CompareChallengeRank(*left, *right); });
    unit_ScrollViewUI->MakeGameObjectPool(5, 1);
    unit_ScrollViewUI->RemoveAll();
    for (const auto& entry : entries) unit_ScrollViewUI->AddItem<ChallengeTeamItemUI>()->Apply(*entry);
    unit_ScrollViewUI->Reposition();
  }

  Ref<Label> label_Title;
  Ref<Sprite> sprite_Title;
  Ref<Unit::ScrollViewUI> unit_ScrollViewUI;
};

TEMPLATE("Challenge/Item/ChallengeTeamItemUI", ChallengeTeamItemUI)
TEMPLATE("Challenge/Item/ChallengeWeeklyChoiceUI", ChallengeWeeklyChoiceUI)
TEMPLATE("Challenge/ChallengeWeeklyChoicePopupUI", ChallengeWeeklyChoicePopupUI)

Ref<ChallengeWeeklyChoicePopupUI> ChallengeWeeklyChoicePopupUI::Open() {
  auto popup = MainUI::ActiveUI<ChallengeWeeklyChoicePopupUI>(UI::ChallengeWeeklyChoicePopupUI,
                                                              "Challenge/ChallengeWeeklyChoicePopupUI");
  popup->weeklyChoiceTeam_Action->Apply(ActionType::Action);
  popup->weeklyChoiceTeam_Simul->Apply(ActionType::Simulation);
  return popup;
}

void ChallengeWeeklyChoicePopupUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(weeklyChoiceTeam_Action, weeklyChoiceTeam_Simul);
  METHOD(OnOk);
}
