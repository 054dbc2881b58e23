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

/// The agent's offer: the hand, how long he stays, and what his services cost.
class MegaCardDraft_Result : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `newInfo` is read for as long as the offer shows.
  void Apply(const Net::DraftAgentInfo& newInfo, const Ptr<GoodsData>& goods);
  /// The protected players have changed, and with them the cost of exchanging the others.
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
