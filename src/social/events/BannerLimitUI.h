#pragma once

#include "ui/screens/UIBase.h"

class Label;
struct BannerSpacialData;

/// The banner of the roster pack, which counts down to the offer's end.
// Partial: only what the login, the main menu and the card screens need.
class BannerLimitUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void ApplyLimitShop(const Ptr<BannerSpacialData>& data);
  void OnClickLimitProduct();

 protected:
  void OnUpdate() override;

 private:
  Ref<Label> label_LimitShopExpire;
  Ptr<BannerSpacialData> bannerData;
};
