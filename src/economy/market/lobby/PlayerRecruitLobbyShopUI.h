#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class WrapContent;
struct GoodsData;

/// The shop's most wanted goods.
class PlayerRecruitLobbyShopUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  /// Asks for the goods.
  void Apply();

 private:
  void OnApplyList();

  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiTable;
  Ref<Label> label_EmptyDesc;
  std::vector<Ptr<GoodsData>> goodsList;
};
