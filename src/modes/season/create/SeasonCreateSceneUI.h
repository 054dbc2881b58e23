#pragma once

#include "ui/screens/UIBase.h"

class Button;
class SeasonLevelSelectUI;
class SeasonRewardInfoUI;
namespace Season {
struct CreateInfo;
}

/// The levels of difficulty for a new season, the rewards of the chosen one, and the start button.
class SeasonCreateSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the levels, selects one and reports it to `onSelectLevel`.
  void ApplyLevelSelectUI(const Season::CreateInfo& info);

  Callback<> onCreate;
  Callback<int> onSelectLevel;

 private:
  void OnSelectLevel(int level, bool isOpen);
  void OnCreateSeason();

  Ref<SeasonLevelSelectUI> uiLevelSelect;
  Ref<SeasonRewardInfoUI> uiRewardInfo;
  Ref<Button> button_Create;
};
