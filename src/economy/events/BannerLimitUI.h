#pragma once

#include "ui/screens/UIBase.h"

class Label;
struct BannerSpacialData;

/// The banner of a special offer, the roster pack. It counts down to the offer's end and disappears then.
class BannerLimitUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows this offer; null hides the banner.
  void ApplyLimitShop(const Ptr<BannerSpacialData>& data);
  void OnClickLimitProduct();

 protected:
  void OnUpdate() override { ShowTime(); }

 private:
  void ShowTime();

  /// Hidden while there is no offer; may be the object of this component itself.
  Ref<Object> group_LimitShop;
  Ref<Label> label_LimitShopExpire;
  Ptr<BannerSpacialData> bannerData;
};
