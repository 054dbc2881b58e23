#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
class SmallCardItem;

/// What a list shows of a card that can be made.
struct CraftCardRow {
  int playerID = 0;
  /// The share of the materials that the user has, up to 1; it stays 1 after they were spent.
  float progress = 0;
  bool isComplete = false;
  /// True if a slot of the recipe that asks for a certain player is empty although the user has his card.
  bool hasNotice = false;
  /// The text below the name. While the card is being made, the time left is shown instead.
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
