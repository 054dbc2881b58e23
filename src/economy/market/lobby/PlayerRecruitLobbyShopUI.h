#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class TodayPlayerCardUI;
class WrapContent;
struct GoodsData;

/// The shop's most wanted goods, beside today's players.
class PlayerRecruitLobbyShopUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  /// Asks for the goods.
  void Apply();

 private:
  void OnApplyList();
  /// Hides them when there are none.
  void SetTodayPlayerUI();

  Ref<ScrollView> uiScrollView;
  Ref<WrapContent> uiTable;
  Ref<TodayPlayerCardUI> todayPlayerCardUI;
  Ref<Label> label_EmptyDesc;
  std::vector<Ptr<GoodsData>> goodsList;
};
