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

  /// Null takes the sale away.
  void ApplySpacialShop(const Ptr<BannerSpacialData>& data);
  /// In the language of the moment.
  void SetTitle();
  /// A negative one gives back the layout's.
  void SetDepth(int depth);
  /// Elsewhere than in the main menu it is small, with a time that can still be read.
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
