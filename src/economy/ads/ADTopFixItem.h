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

/// The row at the top of a list that offers a time-limited advert, or counts down to it.
class ADTopFixItem : public UIBase {
 public:
  /// For any advert, in the two largest units.
  static std::string GetRemainTime(const ExpireTimer& timer);

  void Describe(Fields& f) override;

  void Apply(Ptr<const ADTimeLimitData> limit);
  /// Leaves the icon as it is.
  void Refresh(Ptr<const ADTimeLimitData> limit);
  void OnOk();

  /// The video was watched to its reward.
  Callback<> onClickAD;
  ADCategory adCategory = ADCategory::None;

 protected:
  /// Hiding the row has ended its countdown.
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
