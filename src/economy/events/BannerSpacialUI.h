#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Panel;
struct BannerSpacialData;

/// The big sale's banner on the bottom bar, which counts down to the sale's end.
class BannerSpacialUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Shows this sale; null hides the banner.
  void ApplySpacialShop(const Ptr<BannerSpacialData>& data);
  /// Writes the title in the current language.
  void SetTitle();
  /// A negative depth restores that of the layout.
  void SetDepth(int depth);
  /// Outside the main menu the banner is smaller, but its time stays readable.
  void SetScale(bool isMainMenu);
  void OnClickSpacialProduct();

 protected:
  void OnUpdate() override { ShowTime(); }

 private:
  void ShowTime();

  Ref<Panel> panel;
  Ref<Object> group_SpacialShop;
  Ref<Label> label_SpacialShopTitle, label_SpacialShopExpire, label_SpacialShopExpireSec;
  Ptr<BannerSpacialData> bannerData;
  int defDepth = 0;
};
