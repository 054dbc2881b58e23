#pragma once

#include "team/growth/rankup/RankUpTerms.h"
#include "ui/boxes/PopupUI.h"

/// Lets the user choose an item in place of the player who is given up for a rank-up.
class RankupItemBoxUI : public PopupUI {
 public:
  /// An item id of 0 stands for no item.
  static Ref<RankupItemBoxUI> Open(const RankUpTerms& terms, int selectItemID, Callback<int> onClickOk);

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;

 private:
  void ApplyItemList();
  void OnClickItem(int itemID);
  void OnClickOk();
  void OnClickMoveShop();

  Ref<Object> grid, itemTemplate;
  std::vector<Ref<Object>> lstItemUI;
  RankUpTerms terms_;
  int selectItemID = 0;
  Callback<int> onClickOk;
};
