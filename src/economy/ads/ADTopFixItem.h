#pragma once

#include "economy/ads/ADLimits.h"
#include "economy/ads/ADTypes.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class Picture;
class Sprite;

namespace Unit {
class ItemUnitUI;
}

/// The row at the top of a list that offers an advert, or counts down until the user can watch the next one.
class ADTopFixItem : public UIBase {
 public:
  /// The time that is left, in its two largest units, such as hours and minutes.
  static std::string GetRemainTime(const ExpireTimer& timer);

  void Describe(Fields& f) override;

  void Apply(Ptr<const ADTimeLimitData> limit);
  /// Updates the countdown, but not the icon of the reward.
  void Refresh(Ptr<const ADTimeLimitData> limit);
  void OnOk();

  /// Called when the user has watched the advert to its end.
  Callback<> onClickAD;
  ADCategory adCategory = ADCategory::None;

 protected:
  /// The countdown stops whenever the row is hidden, so this starts it again.
  void OnEnable() override { Refresh(data); }

 private:
  void ShowWaiting(bool isWaiting);
  Routine CountDown();

  Ref<Unit::ItemUnitUI> itemUnitUI;
  Ref<Picture> texture_Player;
  Ref<Label> label_TimeTitle, label_Time;
  Ref<Button> btn_Ok;
  Ref<Sprite> sprite_Icon;
  Ptr<const ADTimeLimitData> data;
};
