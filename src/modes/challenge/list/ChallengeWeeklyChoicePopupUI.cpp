#include "modes/challenge/list/ChallengeWeeklyChoicePopupUI.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "modes/challenge/ChallengeManager.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

using Challenge::ActionType;

/// One of the week's opponents, the team of another user. Those with `rank` 1 stand out.
class ChallengeTeamItemUI : public UIBase {
 public:
  void Describe(Fields& f) override {
    FIELDS(label_RankType, label_TeamName, sprite_RankTypeBG, sprite_TeamNameBG, sprite_Box, sprite_Line,
           unit_TeamInfoUI, go_TopRank);
  }

  void Apply(const Challenge::ListInfo& entry) {
    bool isTop = entry.rank == 1;
    UIColor text(isTop ? "F9ED9E" : "D3D3D3");
    unit_TeamInfoUI->SetTeamEmblemFromTeamID(entry.teamID(), UnitEnum::TeamEmblem::Emblem_Base);
    UIUtil::SetLabel(label_RankType, entry.GetRankString(), text);
    UIUtil::SetLabel(label_TeamName, entry.GetTeamName(), text);
    for (const auto& ground : {sprite_RankTypeBG, sprite_TeamNameBG})
      UIUtil::SetColor(ground, UIColor(isTop ? "050D19" : "161A20"));
    for (const auto& frame : {sprite_Box, sprite_Line})
      UIUtil::SetColor(frame, UIColor(entry.actionType == ActionType::Action ? "0132B1" : "016318"));
    go_TopRank->SetActive(isTop);
  }

 private:
  Ref<Label> label_RankType, label_TeamName;
  Ref<Sprite> sprite_RankTypeBG, sprite_TeamNameBG, sprite_Box, sprite_Line;
  Ref<Unit::TeamInfoUI> unit_TeamInfoUI;
  Ref<Object> go_TopRank;
};

/// The week's opponents for one kind of challenge.
class ChallengeWeeklyChoiceUI : public UIBase {
 public:
  void Describe(Fields& f) override {
    FIELDS(label_Title, sprite_Title, sprite_Category, sprite_Team, unit_ScrollViewUI);
  }

  void Apply(ActionType actionType) {
    SetActionType(actionType);
    SetList(actionType);
  }

 private:
  void SetActionType(ActionType actionType) {
    constexpr StringId kActionChallenges{943027}, kSimulationChallenges{943028};
    bool isAction = actionType == ActionType::Action;
    UIUtil::SetLabel(label_Title, isAction ? kActionChallenges : kSimulationChallenges);
    UIUtil::SetColor(sprite_Title, UIColor(isAction ? "0B1629" : "0E2319"));
    for (const auto& caption : {sprite_Category, sprite_Team})
      UIUtil::SetColor(caption, UIColor(isAction ? "131720" : "121018"));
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
  Ref<Sprite> sprite_Title, sprite_Category, sprite_Team;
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
