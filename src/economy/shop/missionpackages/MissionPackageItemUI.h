#pragma once

#include "ui/screens/UIBase.h"

class GoodsPriceUI;
class Label;
class MissionItemUI;
class Sprite;
struct MissionPackageData;
struct ShopDirectListData;

/// A mission package rewards its buyer for playing, step by step. Shows its price before the purchase, the user's
/// progress after it, and the steps with their rewards.
class MissionPackageItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<MissionPackageData>& data);
  void Refresh() { Apply(packageData); }
  int UID() const;

 protected:
  void OnUpdate() override { ShowTime(); }

 private:
  void ShowPurchase();
  void ShowTime();
  void ShowStep(const ShopDirectListData& step, MissionItemUI& row);
  void OnClickStep(const ShopDirectListData& step);
  void OnClickPurchase();

  Ref<Sprite> sprite_PackageImage, sprite_PackageEmblem, sprite_ProgressBG;
  Ref<Label> label_PackageTitle, label_PackageDesc, label_VaildDay, label_PackageProgress;
  Ref<Object> btn_Purchase;
  Ref<GoodsPriceUI> uiPrice;
  std::vector<Ref<MissionItemUI>> steps;
  Ptr<MissionPackageData> packageData;
};
