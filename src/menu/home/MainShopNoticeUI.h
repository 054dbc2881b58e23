#pragma once

#include "ui/screens/UIBase.h"

class Label;
struct GoodsData;

/// Names the shop's announced goods one after another. The label's `TweenAlpha` fades each name, and calls
/// `OnFinishNotice` at its end.
class MainShopNoticeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override { Clear(); }
  void Clear() override;

  void ApplyNotice();
  void OnFinishNotice();

 protected:
  void OnUpdate() override;

 private:
  std::string NextText();

  Ref<Label> label_Notice;
  std::vector<Ptr<GoodsData>> lstNotice;
  int currGoodsIndex = 0;
  bool bPlayNotice = false;
};
