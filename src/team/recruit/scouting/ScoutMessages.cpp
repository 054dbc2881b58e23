/*
 * Sends the requests about scouts and takes in the server's answers, which end up in ScoutManager.
 * A request that concerns a scout passes his kind; the dispatch takes the kind and the options
 * from the manager's current choices. An answer is read in the exact order in which the server
 * wrote it, so fields that nobody uses are read too. Handlers that change the manager do so after
 * reading what they need, and a refused answer leaves the manager as it was. Two handlers also
 * fill in an output parameter for their caller.
 */
#include "team/recruit/scouting/ScoutMessages.h"

#include "cards/CardResults.h"
#include "economy/market/AuctionManager.h"
#include "economy/packs/ReceivedCards.h"
#include "net/Request.h"
#include "team/recruit/pieces/PlayerPieceManager.h"
#include "team/recruit/scouting/ScoutManager.h"
#include "user/Balances.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;

// Takes the seconds left as a 32-bit number and starts a timer with them, so the count goes on
// locally without further messages.
ExpireTimer ReadTimer(PacketRead& in) {
  ExpireTimer timer;
  timer.Active(in.ReadInt32());
  return timer;
}

/// The last part of the two answers that describe all scouts.
struct ScoutEvents {
  explicit ScoutEvents(PacketRead& in) {
    // The kind gets a statement of its own because the order in which function arguments are
    // evaluated is not fixed, and the kind precedes the timer in the packet. Inside the braces the
    // order is fixed.
    adverts = in.ReadList([&] {
      int kind = in.ReadByte();
      return std::pair(kind, ScoutFreeADEvent{true, ReadTimer(in)});
    });
    in.Into(dispatchSale, optionSale);
  }

  // Touches the offers of just those kinds that the answer lists, but overwrites both discounts,
  // so a discount of 0 ends a sale.
  void Apply(ScoutManager& scouts) const {
    for (const auto& [kind, event] : adverts) scouts.SetScoutFreeADEvent(kind, event);
    scouts.scoutEventInfo.scoutDispatchSalePer = dispatchSale;
    scouts.scoutEventInfo.scoutOptionSalePer = optionSale;
  }

  std::vector<std::pair<int, ScoutFreeADEvent>> adverts;
  uint8_t dispatchSale = 0, optionSale = 0;
};

}  // namespace

Result OnSend_R_RECRUIT_LOBBY_INFO() { return Request(R_RECRUIT_LOBBY_INFO); }

Result OnRecv_A_RECRUIT_LOBBY_INFO(PacketRead& in) {
  Answered(R_RECRUIT_LOBBY_INFO);
  Auction::LobbyInfo market;
  in.Into(market.btSell, market.btSellMax, market.usSold, market.btEventPer, market.btEventSell,
          market.btEventTicketPer);
  auto scouters = in.ReadList([&] {
    uint8_t kind = in.ReadByte();
    return Scouter{.btScoutKind = kind, .expireTimer = ReadTimer(in)};
  });
  PieceLobbyInfo pieces;
  in.Into(pieces.isEvent, pieces.expireSecond, pieces.exchangeCount);
  // These come last in the packet, after the pieces, so they can't be read any earlier.
  ScoutEvents events(in);

  AuctionManager::Inst().lobbyInfo = market;
  AuctionManager::Inst().eventInfo = {.btEventSell = market.btEventSell, .btEventTicketPer = market.btEventTicketPer};
  PlayerPieceManager::Inst().SetPieceLobbyInfo(pieces);
  ScoutManager& scouts = ScoutManager::Inst();
  scouts.SetScouters(std::move(scouters));
  // Clears the offers before the new ones are applied. Otherwise a kind that the answer doesn't
  // list would keep its old offer.
  scouts.InitScoutFreeAD();
  events.Apply(scouts);
  return Result::OK;
}

Result OnSend_R_SCOUT_INFO() { return Request(R_SCOUT_INFO); }

Result OnRecv_A_SCOUT_INFO(PacketRead& in) {
  if (Result result = Answer(R_SCOUT_INFO, in); !result.isOK()) return result;
  auto scouters = in.ReadList([&] {
    uint8_t kind = in.ReadByte();
    // Both values are read to reach the timer that follows them, and are then dropped.
    int scoutIndex;
    uint8_t recruits;
    in.Into(scoutIndex, recruits);
    return Scouter{.btScoutKind = kind, .expireTimer = ReadTimer(in)};
  });
  ScoutEvents events(in);
  ScoutManager& scouts = ScoutManager::Inst();
  scouts.SetScouters(std::move(scouters));
  events.Apply(scouts);
  scouts.isLoaded_ScoutPacket = true;
  return Result::OK;
}

Result OnSend_R_SCOUT_DETAIL_INFO(int scoutKind) { return Request(R_SCOUT_DETAIL_INFO, uint8_t(scoutKind)); }

Result OnRecv_A_SCOUT_DETAIL_INFO(PacketRead& in) {
  Result result = Answer(R_SCOUT_DETAIL_INFO, in);
  // The kind is read even from a refusal, but the list of players is read on success alone.
  int kind = in.ReadByte();
  if (!result.isOK()) return result;
  auto players = in.ReadList([&] {
    // Read to keep the place in the packet; the scout is known from the kind above. The play style
    // isn't read here, so it stays `None`.
    int scoutIndex;
    ScouterPlayer player;
    in.Into(scoutIndex, player.btPlayerIndex, player.nPlayerID, player.btEnchantValue, player.scoutCost,
            player.IsScoutComplete);
    return player;
  });
  ScoutManager& scouts = ScoutManager::Inst();
  scouts.SetReport(kind, std::move(players));
  // Makes this scout the chosen one, so that selectedScouter() finds the scout whose report has
  // just come.
  scouts.selectedScouterIndex = kind;
  return result;
}

Result OnSend_R_SCOUT_DISPATCH(bool isADReward) {
  const ScoutManager& scouts = ScoutManager::Inst();
  return Request(
      R_SCOUT_DISPATCH, uint8_t(scouts.selectedScouterIndex),
      [&](PacketWriter& out) {
        // Writes one option id for each type, in the order of SCOUTER_OPTION_TYPE: player, league,
        // division. A type without a choice is written as 0, so the number of values stays the
        // same.
        for (int option : scouts.selectedScouterOptionState) out.Write(option);
      },
      isADReward);
}

Result OnRecv_A_SCOUT_DISPATCH(PacketRead& in) {
  constexpr int kSecondsOut = 3600;
  if (Result result = Answer(R_SCOUT_DISPATCH, in); !result.isOK()) return result;
  Scouter scouter{.btScoutKind = uint8_t(in.ReadInRange(1, ScoutManager::kKinds))};
  // The time is not read from this answer, so the hour starts to run when the answer is handled.
  scouter.expireTimer.Active(kSecondsOut);
  int64_t gold, cash;
  in.Into(gold, cash);
  // Unlike the detailed report, the players here have no scout number in front and a play style at
  // the end.
  scouter.lstPlayerData = in.ReadList([&] {
    ScouterPlayer player;
    in.Into(player.btPlayerIndex, player.nPlayerID, player.btEnchantValue, player.scoutCost, player.IsScoutComplete);
    player.btPlayStyle = in.ReadEnum<PlayStyle>();
    return player;
  });
  // The braces matter: they fix the order of evaluation, so the flag is read before the timer.
  ScoutFreeADEvent advert{in.ReadBoolean(), ReadTimer(in)};

  ApplyBalances(gold, cash);
  ScoutManager& scouts = ScoutManager::Inst();
  scouts.selectedScouterIndex = scouter.btScoutKind;
  scouts.SetScoutFreeADEvent(scouter.btScoutKind, advert);
  // The scout is moved into the list here, so the lines that use his kind have to come first.
  scouts.AddScouterInfo(std::move(scouter));
  // The options were for this dispatch; without the reset the next scout would be sent with them
  // as well.
  scouts.ResetSelectedScouterOptionState();
  return Result::OK;
}

Result OnSend_R_SCOUT_RECRUIT(int scoutKind, int playerIndex) {
  return Request(R_SCOUT_RECRUIT, uint8_t(scoutKind), uint8_t(playerIndex));
}

Result OnRecv_A_SCOUT_RECRUIT(PacketRead& in, ScoutPlayerInfo& recruit) {
  Result result = Answer(R_SCOUT_RECRUIT, in);
  // These are read before the result is checked, so the caller learns which scout and player a
  // refusal is about. The card is read on success alone.
  in.Into(recruit.btScoutKind, recruit.btPlayerIndex, recruit.nRemainPoint, recruit.IsFullInven);
  if (!result.isOK()) return result;
  auto received = ReceivedCard::Read(in);
  recruit.nPlayerUID = received.playerID;
  recruit.btEnchant = received.enchant;

  ApplyBalance(E_GAME_MONEY::eGM_POINT, recruit.nRemainPoint);
  // The scout comes home even if the card found no room.
  ScoutManager::Inst().SetScoutListBreak(recruit.btScoutKind);
  if (!recruit.IsFullInven) received.Collect();
  return result;
}

Result OnSend_R_SCOUT_RELEASE(int scoutKind) { return Request(R_SCOUT_RELEASE, uint8_t(scoutKind)); }

Result OnRecv_A_SCOUT_RELEASE(PacketRead& in, int& scoutKind) {
  Result result = Answer(R_SCOUT_RELEASE, in);
  // Set on a refusal too, so that the caller can tell which scout the answer was about; he is
  // brought home on success alone.
  scoutKind = in.ReadByte();
  if (result.isOK()) ScoutManager::Inst().SetScoutListBreak(scoutKind);
  return result;
}

}  // namespace Net::GProtocol
