#pragma once

#include "ui/screens/UIBase.h"

class Button;
class GoodsPriceUI;
class Label;
class MegaCardElement;
class ScrollView;
class TriggerBtnUI;
class WithdrawalButton;
struct GoodsData;
namespace Net {
struct DraftAgentInfo;
}

/// What a card agent offers: the players, how long the agent stays, and the prices. The user can have the players
/// replaced, and protect some of them from that.
class MegaCardDraft_Result : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Keeps a pointer to `newInfo`, which must outlive the offer.
  void Apply(const Net::DraftAgentInfo& newInfo, const Ptr<GoodsData>& goods);
  /// Redraws the marks of the protected players, and what it costs to have the others replaced.
  void ApplyReOpen();

  void OnClickClose();
  void OnClickReOpen();
  void OnClickBuy();
  void OnClickProtectMode();

  Callback<> onClose, onReOpen, onBuy;
  Callback<int> onProtect;

 protected:
  void OnUpdate() override;

 private:
  void ApplyCard();

  Ref<ScrollView> sv;
  Ref<Object> grid, goMegaCard;
  Ref<Label> label_AuctionPrice, label_Desc, label_ExpireTime, label_Protect;
  Ref<Button> btn_ReOpen;
  Ref<TriggerBtnUI> reOpenCost;
  Ref<GoodsPriceUI> priceUI;
  Ref<WithdrawalButton> group_Withdrawal;
  std::vector<Ref<MegaCardElement>> cardList;
  const Net::DraftAgentInfo* info = nullptr;
  bool isProtectMode = false;
};
