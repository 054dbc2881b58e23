/*
 * Offers up to five players a day for their pieces and some gold, and lets the user raise the
 * daily limit on pieces for cash. The offer is not stored: the listing and the exchange both work
 * it out from the day number, so a slot means the same player in both until the day changes. Each
 * answer calls `Renew` before it reads the day's counters, or else yesterday's use would count
 * against today's limit.
 */
#include "standin/Answer.h"
#include "standin/mail/Mails.h"
#include "standin/modes/Week.h"
#include "standin/packs/Draws.h"
#include "standin/pieces/DailyExchange.h"
#include "standin/pieces/Pieces.h"
#include "team/recruit/pieces/PieceTables.h"
#include "team/recruit/pieces/daily/DailyPieceMessages.h"

using namespace StandIn;

static constexpr int kDailyLimit = 100;

static uint16_t AddedToLimit(const Pieces& pieces) {
  return uint16_t(pieces.expansionsToday * ManagePieceAddTBL::GetData().pieceAddValue);
}

std::vector<DailyPlayer> DailyPlayer::Today() {
  constexpr int kPlayers = 5;
  std::vector<int> players = PlayersIn(Pieces::runningEvent);
  std::vector<DailyPlayer> today;
  // Moves on by five players a day and wraps around. With 12 players, day 2 starts at 10 and
  // offers those at 10, 11, 0, 1 and 2. The bound by the number of players keeps a short list from
  // offering someone twice.
  for (int i = 0; i < std::min(kPlayers, Count(players)); ++i)
    today.push_back(Of(players[(DayNo() * kPlayers + i) % Count(players)]));
  return today;
}

DailyPlayer DailyPlayer::Of(int playerID) {
  constexpr int kPricePerPiece = 1000, kGoldPerPiece = 100;
  Card card = Card::New(playerID);
  // Rounds up, so that a started thousand costs a whole piece: a price of 12500 takes 13 pieces,
  // and thus 1300 gold.
  int pieces = int((card.price + kPricePerPiece - 1) / kPricePerPiece);
  return {card, pieces, pieces * kGoldPerPiece};
}

ANSWER(PROTOCOL_TYPE::R_PIECE_INFO) {
  constexpr int kDay = 86400;
  Pieces& pieces = session.user().Of<Pieces>();
  pieces.Renew();
  std::vector<DailyPlayer> players = DailyPlayer::Today();
  if (players.empty()) return session.Reply(Net::GProtocol::PieceInfoRefusal::NoneToday);
  // Without the whole days, the time since the first week is what has passed of today. After 3600
  // seconds, 82800 are left.
  int secondsLeft = kDay - TruncToInt(SinceFirstWeek().totalSeconds() - double(DayNo()) * kDay);
  uint8_t slot = 0;
  session.Reply(kOK, secondsLeft, /*description*/ "", uint16_t(pieces.usedToday), uint16_t(kDailyLimit),
                AddedToLimit(pieces), Counted<uint8_t>(players, [&](PacketWriter& out, const DailyPlayer& player) {
                  out.Write(++slot, player.card.playerID, player.card.enchant, player.card.price,
                            uint16_t(player.pieces), player.gold, uint16_t(pieces.ofPlayer[player.card.playerID]),
                            /*exchanges*/ uint8_t{0}, player.card.rank);
                }));
}

ANSWER(PROTOCOL_TYPE::R_PIECE_EXCHANGE) {
  using enum Net::GProtocol::PieceExchangeRefusal;
  User& user = session.user();
  Pieces& pieces = user.Of<Pieces>();
  pieces.Renew();
  uint8_t slot = in.ReadByte();
  std::vector<DailyPlayer> players = DailyPlayer::Today();
  if (!HasIndex(players, slot - 1)) return session.Reply(TooFewPieces);
  const auto& [card, needed, gold] = players[slot - 1];
  int& held = pieces.ofPlayer[card.playerID];
  if (held < needed) return session.Reply(TooFewPieces);
  if (user.gold < gold) return session.Reply(TooLittleGold);
  // The limit counts pieces, not exchanges: with 95 used of 100, a card for 13 is refused. This is
  // the last check, so a refusal has changed neither pieces nor gold.
  if (pieces.usedToday + needed > kDailyLimit + AddedToLimit(pieces)) return session.Reply(LimitReached);
  held -= needed;
  pieces.usedToday += needed;
  user.gold -= gold;
  SendMail(user, card, MailKind::Purchase);
  session.Reply(kOK, slot, gold, user.gold, card.playerID, card.enchant, card.price, uint16_t(needed), card.rank,
                card.playStyle);
}

ANSWER(PROTOCOL_TYPE::R_PIECE_DAILYCOUNT_EXTEND) {
  User& user = session.user();
  Pieces& pieces = user.Of<Pieces>();
  pieces.Renew();
  ManagePieceAddData terms = ManagePieceAddTBL::GetData();
  if (pieces.expansionsToday >= terms.pieceAddCount || user.cash < terms.pieceAddCostCash)
    return session.Reply(kRefused);
  ++pieces.expansionsToday;
  user.cash -= terms.pieceAddCostCash;
  session.Reply(kOK, AddedToLimit(pieces), user.cash);
}
