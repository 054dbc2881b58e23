#pragma once

#include "ui/screens/UIBase.h"

class Label;
struct BannerSpacialData;

/// The big sale's banner on the bottom bar, which counts down to the sale's end.
// Partial: only what the login, the main menu and the card screens need.
class BannerSpacialUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void ApplySpacialShop(const Ptr<BannerSpacialData>& data);
  void SetDepth(int depth);
  void SetScale(bool isMainMenu);

 protected:
  void OnUpdate() override { ShowTime(); }

 private:
  void ShowTime();

  Ref<Object> group_SpacialShop;
  Ref<Label> label_SpacialShopTitle, label_SpacialShopExpire, label_SpacialShopExpireSec;
  Ptr<BannerSpacialData> bannerData;
};
