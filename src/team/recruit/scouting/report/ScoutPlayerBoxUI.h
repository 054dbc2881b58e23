#pragma once

#include "team/recruit/scouting/Scouter.h"
#include "ui/screens/UIBase.h"

class Label;
class ScoutPlayerListItem;

/// The players whom a scout has found. The user can recruit one of them.
class ScoutPlayerBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Scouter& shown);

  /// Gets the player's number in the report.
  Callback<int> onClickRecruit;

 protected:
  void OnUpdate() override;

 private:
  Ref<Label> label_Title, label_Time;
  std::vector<Ref<ScoutPlayerListItem>> uiScoutPlayerItem;
  Scouter scouter;
};
