#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class WithdrawalButton;
class WrapContent;
struct GoodsData;

/// The tab with the special offers for this user.
class SpecialOffersBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();

 private:
  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> grid;
  Ref<Label> label_EmptyDesc;
  Ref<WithdrawalButton> withdrawalGroup;
  std::vector<Ptr<GoodsData>> goods_;
};
