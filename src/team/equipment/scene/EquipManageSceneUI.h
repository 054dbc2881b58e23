#pragma once

#include "cards/links/TeamManageSubSceneType.h"
#include "ui/screens/UIBase.h"

class Toggle;

/// The tabs beside the pages of equipment management.
class EquipManageSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Highlights the tab of that page.
  void Apply(TeamManageSubSceneType page);

  Callback<TeamManageSubSceneType> onChange;

 private:
  void OnChange(TeamManageSubSceneType page);

  std::array<Ref<Toggle>, 3> tapList;
};
