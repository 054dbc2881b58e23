#pragma once

#include "ui/screens/UIBase.h"

class Button;
class Label;
class SeasonLevelSelectListItem;
namespace Season {
struct CreateInfo;
}
namespace Unit {
class ScrollViewUI;
class TeamPowerUnitUI;
}  // namespace Unit

/// The carousel of the levels of difficulty for a new season; the card in its middle is the chosen one.
class SeasonLevelSelectUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::CreateInfo& info);
  /// Stores the level on the device, as the first choice for the next season.
  static void RememberLevel(int level);

  /// Called with the level, and whether the server lets the user start it.
  Callback<int, bool> onSelectLevel;

 private:
  /// The index of the card to begin with: the level that has just opened, else the one played last, else the hardest
  /// one for which the team is strong enough.
  int SuggestedIndex(const Season::CreateInfo& info) const;
  void Select(int index);
  void MoveTo(int index);
  void OnFinishedScrollCenter();
  void OnClickPrev() { MoveTo(selected - 1); }
  void OnClickNext() { MoveTo(selected + 1); }

  Ref<Label> label_SeasonTitle, label_Locked;
  Ref<Button> button_Prev, button_Next;
  Ref<Unit::ScrollViewUI> uiScrollView;
  Ref<Unit::TeamPowerUnitUI> unit_TeamPowerUI;
  std::vector<Ref<SeasonLevelSelectListItem>> lstItem;
  int selected = 0;
};
