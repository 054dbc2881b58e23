#pragma once

#include "ui/controls/DetailButton.h"

class PlayerBase;
class PlayerDefaultInfoUI;
namespace Auction {
struct WeeklyPrice;
}
namespace Net {
struct PlayerRecordInfo;
}

/// One card's page in the detail popup: its front, its back and all that is known about it.
class PlayerDetailUI : public Component {
 public:
  void Describe(Fields& f) override;

  /// Shows the card, and asks the server for its prices.
  void Apply(const Ptr<PlayerBase>& card, bool isMine, DetailBox::DetailButton detailButton);
  void Adjust();
  // An answer that comes after the page has turned to another card is dropped.
  void RefreshRecord(const Net::PlayerRecordInfo& info);
  void RefreshAuction(const Auction::WeeklyPrice& weekly);
  void RefreshPrice();
  void OnDefault();

 private:
  void SetPage();
  void SetCardInfo(const Ptr<PlayerBase>& card);
  void SendRecordAction();

  Ref<PlayerDefaultInfoUI> playerDefaultInfoUI;
  Ref<Object> RootFrontCard, RootBackCard;
  Ptr<PlayerBase> Player;
};
