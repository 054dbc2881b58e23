/*
 * Turns the messages about opened packs into result objects and updates the user's belongings.
 * Each OnRecv function first ends the wait that AwaitContents began, then reads the fields in
 * packet order, and reports Missing if the result holds nothing valid. Where cards, staff or items
 * go to a manager, the reading is done before the first of them is handed over, so a broken
 * message leaves nothing half applied.
 */
#include "economy/packs/OpeningMessages.h"

#include "cards/PlayerFactory.h"
#include "cards/equipment/EquipManager.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffManager.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/packs/ReceivedCards.h"
#include "net/Request.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

namespace Net::GProtocol {
namespace {

/// One of the cards that a draft offers to choose from.
struct OfferedCard {
  static OfferedCard Read(PacketRead& in) {
    OfferedCard offer;
    ReceivedCard& card = offer.card;
    in.Into(offer.step, offer.slot, card.playerID, card.enchant, card.skillID, card.price, offer.isSelected);
    card.playStyle = in.ReadEnum<PlayStyle>();
    card.rank = in.ReadByte();
    return offer;
  }

  // OnRecv_E_CARD_SELECT unpacks these fields by position, so their order matters, although the
  // packet sends step and slot first.
  ReceivedCard card;
  uint8_t step = 0, slot = 0;
  bool isSelected = false;
};

struct DrawnStaff {
  static DrawnStaff Read(PacketRead& in) {
    DrawnStaff staff;
    uint8_t unused;
    // The unused byte must still be read, or playStyle would take its value.
    in.Into(staff.staffID, staff.uniqueID, unused, staff.playStyle);
    return staff;
  }

  // Unpacked by position in OnRecv_E_STAFF_OPEN. Both ids are ints, so swapping them here would
  // compile and mix them up.
  int staffID, uniqueID;
  uint8_t playStyle;
};

struct DrawnStack {
  static DrawnStack Read(PacketRead& in) {
    // Braces evaluate their values from left to right, so the reads follow the packet. The fields
    // must stay declared in this order.
    return {.invenID = in.ReadInt32(), .itemID = in.ReadInt32(), .count = in.ReadInt32()};
  }

  int invenID, itemID, count;
};

struct DrawnPiece {
  static DrawnPiece Read(PacketRead& in) {
    return {.uniqueID = in.ReadInt32(), .itemID = in.ReadInt32(), .exp = in.ReadInt32(), .transcend = in.ReadByte()};
  }

  int uniqueID, itemID, exp;
  uint8_t transcend;
};

// Reads the cards and gives them to the user at once. Call this last, so that nothing can fail to parse after it.
CardList ReadAndCollectCards(PacketRead& in) {
  CardList cards;
  // ReadList has parsed the whole list before the loop collects the first card. Cards that Collect
  // can't build are skipped.
  for (const ReceivedCard& drawn : in.ReadList([&] { return ReceivedCard::Read(in); })) {
    if (Ptr<PlayerBase> card = drawn.Collect()) cards.push_back(std::move(card));
  }
  return cards;
}

void AddGold(ItemOpenInfo& openInfo, int amount) {
  const ItemTBLData* gold = ItemTBL::GetDataByCategory(ITEM_EFFECT_CATEGORY::GameMoney);
  if (gold && amount > 0) openInfo.obtainItems.Add({gold->uID, amount});
}

/// What came out of a pack can arrive in any of the messages below. While the game waits for it, this id stands for all
/// of them.
constexpr MessageId kContents = PROTOCOL_TYPE::E_PACKAGE_OPEN;

Result Delivered(bool isValid) { return isValid ? Result::OK : Result::Missing; }

}  // namespace

void AwaitContents() { AwaitPromised(kContents); }

Result OnSend_N_CARD_SELECT(int slot) {
  // The slot travels as one byte. The answer has a different message id, so OnRecv_E_CARD_SELECT
  // unlocks this request itself.
  return RequestWith({.waiting = false}, PROTOCOL_TYPE::N_CARD_SELECT, uint8_t(slot));
}

Result OnRecv_E_CARD_OPEN(PacketRead& in, CardOpenInfo& openInfo) {
  Answered(kContents);
  openInfo.openItemID = in.ReadInt32();
  openInfo.obtainCards = ReadAndCollectCards(in);
  return Delivered(openInfo.isValid());
}

Result OnRecv_E_STAFF_OPEN(PacketRead& in, StaffCardOpenInfo& openInfo) {
  Answered(kContents);
  openInfo.openItemID = in.ReadInt32();
  auto drawn = in.ReadList([&] { return DrawnStaff::Read(in); });
  auto stats = in.ReadList([&] { return ReceivedStaffStat::Read(in); });

  for (auto [staffID, uniqueID, style] : drawn) {
    if (Ptr<StaffBase> staff = StaffManager::Inst().Receive(uniqueID, staffID, style))
      openInfo.obtainCards.push_back(std::move(staff));
  }
  // Comes after the staff are received, because Apply looks each one up by its unique id.
  for (const ReceivedStaffStat& stat : stats) stat.Apply();
  return Delivered(openInfo.isValid());
}

Result OnRecv_E_CARD_SELECT(PacketRead& in, DraftSelectInfo& selectInfo, Ptr<PlayerBase>& selCard) {
  Packet::Unlock(PROTOCOL_TYPE::N_CARD_SELECT);
  Answered(kContents);
  in.Into(selectInfo.selectSlot, selectInfo.openItemID, selectInfo.selectCount, selectInfo.openItemCount);
  for (const auto& [offered, step, slot, isSelected] : in.ReadList([&] { return OfferedCard::Read(in); })) {
    // Builds a card for display only; nothing here adds it to the user's cards. Dress passes on
    // null for a card that can't be built, and the next line skips it.
    auto card = offered.Dress(PlayerFactory::BuildNewCard(offered.playerID, offered.enchant, offered.rank));
    if (!card) continue;
    card->uniqueID = slot;  // `OnSend_N_CARD_SELECT` names the card by its slot.
    selectInfo.AddList(isSelected, step, slot, std::move(card));
  }
  CardList obtained = ReadAndCollectCards(in);
  // An empty list leaves selCard null, which the draft screen takes as a beginning or a
  // continuation rather than a pick. The clone keeps the screen's card apart from the one the user
  // owns.
  selCard = obtained.empty() ? Ptr<PlayerBase>() : obtained.back()->Clone();
  return Delivered(selectInfo.isValid());
}

Result OnRecv_E_PACKAGE_OPEN(PacketRead& in, ItemOpenInfo& openInfo) {
  Answered(kContents);
  openInfo.packageType = in.ReadByte();
  // This list only feeds the result screen; stacks and pieces below are what enters the inventory.
  // The braces keep the id read before the amount.
  auto shown = in.ReadList([&] { return ItemUnitEx{in.ReadInt32(), in.ReadInt64()}; });
  auto stacks = in.ReadList([&] { return DrawnStack::Read(in); });
  auto pieces = in.ReadList([&] { return DrawnPiece::Read(in); });
  // That is 20 bytes; a wrong length would shift all the balances after it.
  in.ReadBytes(8 + 3 * 4);  // Skips the amounts gained, because the new totals follow.
  in.Into(openInfo.remainPoint, openInfo.remainCash, openInfo.remainMileage, openInfo.remainTrainingPoint,
          openInfo.openItemID);

  for (ItemUnitEx& unit : shown) {
    if (unit.isValid()) openInfo.obtainItems.Add(std::move(unit));
  }
  for (auto [invenID, itemID, count] : stacks) {
    if (ItemUnitEx(itemID, count).isValid()) ItemManager::Inst().AddItem(invenID, itemID, count, false, 0, 0);
  }
  for (auto [uID, itemID, exp, transcend] : pieces) EquipManager::Inst().AddEquip(uID, itemID, exp, transcend);
  return Delivered(openInfo.isValid());
}

Result OnRecv_E_MONEYPACK_OPEN(PacketRead& in, ItemOpenInfo& openInfo) {
  Answered(kContents);
  int received;
  in.Into(received, openInfo.remainPoint, openInfo.openItemID);
  AddGold(openInfo, received);
  return Delivered(openInfo.isValid());
}

Result OnRecv_E_PIECEBOX_OPEN(PacketRead& in, ItemOpenInfo& openInfo) {
  Answered(kContents);
  openInfo.openItemID = in.ReadInt32();
  auto pieces = in.ReadList([&] { return std::tuple{in.ReadInt32(), in.ReadUInt16()}; });
  int received;
  in.Into(received, openInfo.remainPoint);
  for (auto [playerID, count] : pieces) {
    const PlayerData* player = PlayerTBL::GetData(playerID);
    // Pieces arrive by player, but the item depends on the player's kind. An unknown player gives
    // item id 0, and isValid decides whether the unit is kept.
    ItemUnitEx unit(player ? PlayerDefineKindTBL::GetPieceItemID(player->kind) : 0, count, playerID);
    if (unit.isValid()) openInfo.obtainItems.Add(std::move(unit));
  }
  AddGold(openInfo, received);
  return Delivered(openInfo.isValid());
}

bool IsCancelInvenNotice(const ItemTBLData& item) {
  using enum ITEM_EFFECT_CATEGORY;
  constexpr std::array unlisted{Uniform, PlayerEquip, VersusTicket, HomerunTicket, GameMoney, Cash, Mileage, UserPack};
  return std::ranges::count(unlisted, item.effectCategory()) > 0;
}

}  // namespace Net::GProtocol
