#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class SmallCardItem;

/// A card that can be made, as a list shows it.
struct CraftCardRow {
  int playerID = 0;
  /// Of the materials; 1 once they were spent.
  float progress = 0;
  bool isComplete = false;
  /// The user has the very card that a slot names.
  bool hasNotice = false;
  /// What stands under the name; while the card is being made that is the time left.
  std::string status;
  std::optional<ExpireTimer> timer = {};
};

class CraftCardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(CraftCardRow row, Callback<> onClick);

 protected:
  void OnUpdate() override;

 private:
  void OnClickPlayerCard();

  CraftCardRow row_;
  Callback<> onClick_;
  Ref<SmallCardItem> cardUI;
  Ref<Label> label_Name, label_Kind, label_Value;
  Ref<ProgressBar> uiSlider;
  Ref<Object> go_CompleteEfx, go_Manufacture, sprite_NoticeMark;
};
