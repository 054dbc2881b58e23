#pragma once

#include "ui/screens/UIBase.h"

class Button;
class Element_Daily;
class Label;
class Sprite;
struct EventGiftData;

/// A day of an attendance event with its gifts and the button that claims them. On some days the user has to watch an
/// advert first.
class EventDailyItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the day of this row; `attended` is the number of days that the user has attended.
  void Apply(const EventGiftData& row, int attended, bool canClaim);
  /// Returns the cells of the day's gifts.
  std::vector<Ref<Element_Daily>> ShownGifts() const;

  Callback<> onClickClaim;

 private:
  void OnClickClaim();

  Ref<Label> label_Title, label_Left;
  std::vector<Ref<Element_Daily>> gifts;
  Ref<Button> button_Daily, button_AD;
  Ref<Sprite> sprite_Icon;
};
