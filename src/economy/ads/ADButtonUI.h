#pragma once

#include "economy/ads/ADTypes.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;

/// A button that offers an advert and says how often it can be watched. After a view, it counts down to the next one.
class ADButtonUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Hides the button if no views are left; true if an advert can be watched now. `countText` has placeholders for the
  /// number of views so far and for the limit.
  bool Apply(ADCOUNTLIMIT type, const Text& countText);

 protected:
  void OnUpdate() override;

 private:
  void ShowLimit();

  Ref<Sprite> sprite_BtnAD;
  Ref<Label> label_BtnAD;
  ADCOUNTLIMIT type_ = ADCOUNTLIMIT::None;
  std::string countText_;
  bool isWaiting_ = false;
};
