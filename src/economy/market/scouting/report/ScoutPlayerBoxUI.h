#pragma once

#include "economy/market/scouting/Scouter.h"
#include "ui/screens/UIBase.h"

class Label;
class ScoutPlayerListItem;

/// The players whom a scout has found, one of whom may join the team.
class ScoutPlayerBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Scouter& shown);

  /// The player's number in the report.
  Callback<int> onClickRecruit;

 protected:
  void OnUpdate() override;

 private:
  Ref<Label> label_Title, label_Time;
  std::vector<Ref<ScoutPlayerListItem>> uiScoutPlayerItem;
  Scouter scouter;
};
