#pragma once

#include "ui/screens/UIBase.h"

class Label;
struct GoodsData;

/// Names the shop's announced goods one after another; the end of the label's `TweenAlpha` calls `OnFinishNotice`.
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
