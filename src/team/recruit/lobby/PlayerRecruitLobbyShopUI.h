#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class TodayPlayerCardUI;
class WrapContent;
struct GoodsData;

/// The goods of the shop's "hot" category, and the players on offer today.
class PlayerRecruitLobbyShopUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  /// Asks the server for the goods.
  void Apply();

 private:
  void OnApplyList();
  /// Shows the players on offer today, if there are any.
  void SetTodayPlayerUI();

  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiTable;
  Ref<TodayPlayerCardUI> todayPlayerCardUI;
  Ref<Label> label_EmptyDesc;
  std::vector<Ptr<GoodsData>> goodsList;
};
