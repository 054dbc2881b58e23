#pragma once

#include "engine/scene/Component.h"

class Toggle;

/// The tabs of a page that is about the team, its pitchers or its batters.
class SeasonSquadTabUI : public Component {
 public:
  NESTED_ENUM(Tab, int, Team, Pitchers, Batters)

  void Describe(Fields& f) override;
  /// Calls back even for the tab that is chosen already.
  void Choose(Tab tab);

  Callback<Tab> onChangeTab;

 private:
  void OnClickTab();

  std::vector<Ref<Toggle>> uiToggleTab;
  Tab currentTab = Tab::Team;
};
