#pragma once

#include "economy/shop/GoodsData.h"
#include "ui/screens/UIBase.h"

class ClubBoxBaseFrameUI;
class ClubBuffListItemUI;
class ClubClickListItemUI;

/// In which amount the club buys a buff.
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
  /// What stands against the purchase; empty when nothing does.
  Text Objection() const;

  Ref<ClubBoxBaseFrameUI> uiFrame;
  Ref<ClubBuffListItemUI> uiBuffInfo;
  std::vector<Ref<ClubClickListItemUI>> uiSlotItem;
  Ptr<GoodsData> goods;
  /// None chosen.
  int slotIdx = -1;
};
