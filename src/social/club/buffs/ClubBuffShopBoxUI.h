#pragma once

#include "economy/shop/GoodsData.h"
#include "ui/screens/UIBase.h"

class ClubBoxBaseFrameUI;
class ClubBuffListItemUI;
class ClubClickListItemUI;

/// Asks how much of a buff the club is to buy.
class ClubBuffShopBoxUI : public UIBase {
 public:
  static Ref<ClubBuffShopBoxUI> Open(const Ptr<GoodsData>& goods);
  static void Close();

  void Describe(Fields& f) override;
  bool Shuts() override;
  void OnClickBuy();
  void OnClickClose() { Close(); }

 private:
  void Apply(const Ptr<GoodsData>& product);
  /// Says why the club can't buy the buff; empty if it can.
  Text Objection() const;

  Ref<ClubBoxBaseFrameUI> uiFrame;
  Ref<ClubBuffListItemUI> uiBuffInfo;
  std::vector<Ref<ClubClickListItemUI>> uiSlotItem;
  Ptr<GoodsData> goods;
  /// The chosen amount, or -1.
  int slotIdx = -1;
};
