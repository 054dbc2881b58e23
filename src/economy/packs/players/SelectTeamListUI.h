#pragma once

#include "app/frame/Selector.h"
#include "ui/screens/UIBase.h"

class Label;
struct RuleTeamItemData;

/// Steps through the teams of a pack that has different players for each team.
class SelectTeamListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Clear() override { teamSelector.Clear(); }

  /// Begins with that team, or with the first one if the pack doesn't have it.
  void SetTeamList(int itemID, int teamNO);
  void OnClickLeftTeam() { Step(-1); }
  void OnClickRightTeam() { Step(+1); }

  Callback<const RuleTeamItemData*> onChange;

 private:
  void Step(int by);
  void Show(const RuleTeamItemData* team);

  Ref<Label> label_TeamName;
  std::vector<const RuleTeamItemData*> teams_;
  Selector<const RuleTeamItemData*> teamSelector{IndexUtil::Type::curcle};
};
