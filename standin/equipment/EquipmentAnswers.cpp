#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/EquipGradeRelieveTBL.h"
#include "cards/equipment/EquipListTBL.h"
#include "standin/Answer.h"
#include "standin/equipment/Wardrobe.h"
#include "standin/match/MatchTeam.h"
#include "team/equipment/EquipMessages.h"

using namespace StandIn;

namespace {

int SlotOf(const Equipment& piece) { return CardEquipment::ConvertTypeToIndex(DataOf(piece)->enum_EquipType()); }

/// Returns why the card can't wear the piece; nothing if it can.
std::optional<Net::GProtocol::EquipRefusal> Hindrance(const User& user, int cardID, int pieceID) {
  using enum Net::GProtocol::EquipRefusal;
  std::optional<MatchPlayer> player = MatchPlayer::Of(user, cardID);
  if (!player) return NoSuchPlayer;
  if (!user.equipment.contains(pieceID)) return NoSuchPiece;
  const Equipment& piece = user.equipment.at(pieceID);
  if (player->Build()->isPitcher() != DataOf(piece)->isPitcher() || SlotOf(piece) < 0) return DoesNotFit;
  if (DataOf(piece)->isAwakening && !player->isAwakened) return MustBeAwakened;
  if (piece.wearer != 0) return AlreadyWorn;
  return {};
}

struct Price {
  void Add(int grade) {
    const EquipGradeRelieveData* row = EquipGradeRelieveTBL::Find(grade);
    if (!row) return;
    bool isGold = row->gradeRelieveCostType == EquipGradeRelieveData::CostType::Gold;
    (isGold ? gold : cash) += row->gradeRelieveCostValue;
  }

  int64_t gold = 0, cash = 0;
};

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_EQUIP_ITEM) {
  User& user = session.user();
  int cardID = in.ReadInt32(), pieceID = in.ReadInt32();
  if (auto refusal = Hindrance(user, cardID, pieceID)) return session.Reply(*refusal);
  Equipment& piece = user.equipment[pieceID];
  std::erase_if(user.equipment, [&, slot = SlotOf(piece)](const auto& entry) {
    return entry.second.wearer == cardID && SlotOf(entry.second) == slot;
  });
  piece.wearer = cardID;
  session.Reply(kOK, cardID, pieceID, uint8_t(DataOf(piece)->equipType));
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_UNEQUIP_ITEM) {
  using enum Net::GProtocol::UnequipRefusal;
  User& user = session.user();
  int cardID = in.ReadInt32();
  std::vector<int> ids = in.ReadIDs();
  Price price;
  for (int id : ids) {
    if (!user.equipment.contains(id) || user.equipment[id].wearer != cardID || cardID == 0)
      return session.Reply(NotWorn);
    price.Add(DataOf(user.equipment[id])->grade);
  }
  if (user.gold < price.gold) return session.Reply(NotNow);
  if (user.cash < price.cash) return session.Reply(TooFewDiamonds);
  user.gold -= price.gold;
  user.cash -= price.cash;
  for (int id : ids) user.equipment[id].wearer = 0;
  session.Reply(kOK, user.gold, user.cash, cardID, Counted<uint8_t>(ids));
}

ANSWER(PROTOCOL_TYPE::R_EQUIP_DELETE) {
  User& user = session.user();
  std::vector<int> ids = in.ReadIDs();
  if (!std::ranges::all_of(ids, [&](int id) { return IsSparePiece(user, id); }))
    return session.Reply(Net::GProtocol::EquipDeleteRefusal::NotDeletable);
  for (int id : ids) user.equipment.erase(id);
  session.Reply(kOK, Counted<uint8_t>(ids));
}

// No screen of the client offers this.
ANSWER(PROTOCOL_TYPE::R_EQUIP_ITEM_MIX) { session.Reply(kRefused); }
