#pragma once

namespace Auction {

/// The players that a list of the market is about.
struct RecruitInfo {
  std::vector<int> lstPlayerID;
};

struct LobbyInfo {
  /// The user's cards on sale, and those sold and not yet settled.
  int sellCount = 0, soldCount = 0;
};

struct EventInfo {
  uint8_t btEventSell = 0;
  /// The discount on tickets, in percent.
  uint8_t btEventTicketPer = 0;
};

}  // namespace Auction

/// The user's state in the player market.
// Partial: only what the login, the main menu and the card screens need.
class AuctionManager : public Singleton<AuctionManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy() {
    recruitInfo = {};
    registCount = 0;
    lobbyInfo = {};
    favoriteInfo = {};
  }

  int registCount = 0;
  Auction::LobbyInfo lobbyInfo;
  Auction::RecruitInfo recruitInfo, favoriteInfo;
  Auction::EventInfo eventInfo;
};
