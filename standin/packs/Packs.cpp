/*
 * Opens items: finds the version for the user's club, judges the room, rolls the contents, gives
 * them to the user and tells the client. `FitOf` and `OpenItem` both resolve the item through
 * `ItemFor`, so they judge and open the same version. Opening doesn't ask for the fit again. Cards
 * and staff beyond the room are mailed, but drafts are simply passed on to `StartDrafts`, so their
 * room has to be checked with `FitOf` beforehand.
 */
#include "standin/packs/Packs.h"

#include "economy/shop/tables/RuleItemTBL.h"
#include "economy/shop/tables/RulePackageTBL.h"
#include "economy/shop/tables/RuleTeamCheckTBL.h"
#include "economy/shop/tables/RuleTeamItemListTBL.h"
#include "standin/Answer.h"
#include "standin/equipment/Wardrobe.h"
#include "standin/mail/Mails.h"
#include "standin/packs/Draws.h"
#include "standin/packs/SelectDrafts.h"
#include "standin/pieces/Pieces.h"
#include "standin/trade/Trades.h"
#include "user/items/ItemTBL.h"
#include "user/items/ItemUnit.h"

namespace StandIn {
namespace {

using Category = ITEM_EFFECT_CATEGORY;

bool HoldsPlayers(Category category) {
  return category == Category::PlayerPack || category == Category::MegaPack || category == Category::OptionCardPack;
}

// Whole is tested first, so zero cards fit even a full team. For 10 cards, room for 10 is Whole,
// room for 4 is Part, and no room or a negative one is None.
Fit Judge(int cards, int room) { return room >= cards ? Fit::Whole : room > 0 ? Fit::Part : Fit::None; }

void OpenStaff(Session& session, int itemID, int count) {
  User& user = session.user();
  std::vector<StaffCard> hired;
  for (; count > 0; --count) {
    StaffCard card = DrawStaff(session.peers());
    // Cards hired earlier in this loop already count here: with two free places, the third of
    // three cards goes by mail, and it gets no unique id here.
    if (Count(user.staff) >= user.staffRoom) {
      SendMail(user, card, MailKind::Purchase);
      continue;
    }
    card.uniqueID = user.NewUniqueID();
    hired.push_back(user.staff[card.uniqueID] = card);
  }
  // The better ones come last, as with the players of a pack.
  std::ranges::stable_sort(hired, {}, [](const StaffCard& card) { return card.bonuses.size(); });
  // The bonuses of all hired cards go into one flat list; the unique id on each line tells whose
  // bonus it is.
  std::vector<std::pair<int, StaffCard::Bonus>> bonuses;
  for (const StaffCard& card : hired) {
    for (const auto& bonus : card.bonuses) bonuses.emplace_back(card.uniqueID, bonus);
  }
  session.Send(PROTOCOL_TYPE::E_STAFF_OPEN, itemID,
               Counted<uint8_t>(hired,
                                [](PacketWriter& out, const auto& card) {
                                  out.Write(card.staffID, card.uniqueID, /*unused*/ uint8_t{0}, card.playStyle);
                                }),
               Counted<uint8_t>(bonuses, [](PacketWriter& out, const auto& line) {
                 out.Write(line.first, line.second.stat, line.second.value);
               }));
}

template <class Table>
const auto& RowOf(const ItemTBLData& item) {
  // The item's effect value is the key in whichever table the caller names. A missing row throws,
  // which stops the opening before the user has received anything.
  const auto* row = Table::GetData(item.itemEffectValue);
  if (!row) throw GameError(Format("{0} has no row for item {1}", Table::Inst().name(), item.uID));
  return *row;
}

// Works out the whole contents without touching the user, so an unknown item throws while their
// account is still unchanged.
std::vector<ItemUnit> ContentsOf(Peers& peers, const ItemTBLData& item, int count) {
  std::vector<ItemUnit> units;
  auto add = [&](int itemID, int64_t amount) {
    if (!ItemTBL::Find(itemID)) throw GameError(Format("item {0} holds an unknown one, {1}", item.uID, itemID));
    // Equal items are merged, so each item id takes up one line in the message and is given to the
    // user in one go.
    ItemUnit* same = FindIf(units, [&](const ItemUnit& unit) { return unit.itemID == itemID; });
    same ? void(same->itemCount += amount) : units.push_back({itemID, amount});
  };
  if (item.effectCategory() == Category::Package) {
    // A package has fixed contents, so opening several just multiplies them: three packages with 2
    // of an item each give 6.
    for (const auto& content : RowOf<RulePackageTBL>(item).lstDetailsItem) add(content.uID, content.itemCount * count);
    return units;
  }
  const auto& chances = RowOf<RuleItemTBL>(item).lstDetailsItem;
  std::vector<int> weights;
  for (const auto& content : chances) weights.push_back(int(content.percent));
  // Here each copy makes its own draw and brings one entry of the table. Merging goes by the id
  // that `AnyPieceLike` returns, not by the one in the table.
  for (; count > 0; --count) {
    if (std::optional<int> drawn = DrawByWeight(peers, weights))
      add(AnyPieceLike(peers, chances[*drawn].uID), chances[*drawn].itemCount);
  }
  return units;
}

void OpenPackage(Session& session, const ItemTBLData& item, int count) {
  User& user = session.user();
  // The balances are noted before anything is given, because the message reports both the change
  // and the new balance.
  int64_t gold = user.gold, cash = user.cash, mileage = user.mileage;
  int points = user.trainingPoints;
  std::vector<ItemUnit> contents = ContentsOf(session.peers(), item, count);
  std::vector<Item> stacks;
  std::vector<Equipment> pieces;
  for (ItemUnit unit : contents) {
    // What `Earn` accepts is done with and must not be added as an item, too. Of the rest,
    // equipment becomes single pieces with ids of their own, and everything else is stacked. A
    // pack inside a package is therefore kept, not opened.
    if (user.Earn(unit.itemID, unit.itemCount)) continue;
    if (ItemTBL::GetData(unit.itemID)->effectCategory() != Category::PlayerEquip) {
      stacks.push_back(user.AddItem(unit.itemID, int(unit.itemCount)));
      continue;
    }
    for (int64_t left = unit.itemCount; left > 0; --left) pieces.push_back(user.AddPiece(unit.itemID));
  }
  session.Send(
      PROTOCOL_TYPE::E_PACKAGE_OPEN, /*type*/ uint8_t{0},
      Counted<uint8_t>(contents, [](PacketWriter& out, ItemUnit unit) { out.Write(unit.itemID, unit.itemCount); }),
      Counted<uint8_t>(stacks, [](PacketWriter& out, const Item& it) { out.Write(it.uniqueID, it.itemID, it.count); }),
      Counted<uint8_t>(pieces,
                       [](PacketWriter& out, const Equipment& piece) {
                         out.Write(piece.uniqueID, piece.itemID, /*experience*/ 0, /*transcended*/ uint8_t{0});
                       }),
      user.gold - gold, int(user.cash - cash), int(user.mileage - mileage), user.trainingPoints - points, user.gold,
      user.cash, user.mileage, user.trainingPoints, item.uID);
}

void OpenMoneySack(Session& session, int itemID, int count) {
  constexpr int kLeastHundreds = 50, kMostHundreds = 150;
  int gold = 0;
  // `Roll(101)` gives 0 to 100, so a sack holds 5000 to 15000 gold in steps of 100. Each sack is
  // rolled separately.
  for (; count > 0; --count) gold += 100 * (kLeastHundreds + session.peers().Roll(kMostHundreds - kLeastHundreds + 1));
  session.user().gold += gold;
  session.Send(PROTOCOL_TYPE::E_MONEYPACK_OPEN, gold, session.user().gold, itemID);
}

void OpenPieceBoxes(Session& session, const ItemTBLData& box, int count) {
  Pieces& pieces = session.user().Of<Pieces>();
  std::map<int, uint16_t> found;
  // Boxes with the same result share one entry: if two of three boxes give the same id, it counts
  // twice `kInBox` and the message has two lines.
  for (; count > 0; --count) found[pieces.OpenBox(session.peers())] += Pieces::kInBox;
  session.Send(
      PROTOCOL_TYPE::E_PIECEBOX_OPEN, box.uID,
      Counted<uint8_t>(found, [](PacketWriter& out, const auto& entry) { out.Write(entry.first, entry.second); }),
      /*gold*/ 0, session.user().gold);
}

}  // namespace

const ItemTBLData* ItemFor(const User& user, int itemID) {
  const ItemTBLData* item = ItemTBL::Find(itemID);
  if (!item) return nullptr;
  if (item->effectCategory() == Category::TeamCheckPack)
    return ItemTBL::Find(RuleTeamCheckTBL::GetItemID(item->itemEffectValue, user.teamNo));
  if (item->effectCategory() != Category::CardPack_TeamSelect) return item;
  // If the list has no entry for the user's club, the result is null; `FitOf` then answers None
  // and `OpenItem` throws.
  for (const RuleTeamItemData* team : RuleTeamItemListTBL::GetDataList(item->itemEffectValue)) {
    if (team->teamNO == user.teamNo) return ItemTBL::Find(team->itemID);
  }
  return nullptr;
}

bool IsOpened(int itemID) {
  using enum ITEM_EFFECT_CATEGORY;
  // This looks at the item as it stands, before `ItemFor` picks the club's version. That is why
  // the two club categories are listed here although `OpenItem` has no case for them.
  constexpr std::array kOpened{PlayerPack,    MegaPack,          OptionCardPack,  CardPack_TeamSelect,
                               TeamCheckPack, PlayerPack_Select, CardPack_Roster, StaffPack,
                               SkillPack,     Package,           GameMoneyPack,   PieceBox};
  const ItemTBLData* item = ItemTBL::Find(itemID);
  return item && Contains(kOpened, item->effectCategory());
}

Fit FitOf(const User& user, int itemID, int count) {
  const ItemTBLData* item = ItemFor(user, itemID);
  int room = user.cardRoom - Count(user.cards);
  if (!item) return Fit::None;
  // Drafts come first, as one copy takes several places: two drafts with 3 picks each need room
  // for 6 cards, and room for 5 counts as None.
  if (int picks = PicksOf(item->uID)) return room >= picks * count ? Fit::Whole : Fit::None;
  if (HoldsPlayers(item->effectCategory())) return Judge(count, room);
  bool isStaff = item->effectCategory() == Category::StaffPack;
  // Items that bring neither cards nor staff always fit.
  return isStaff ? Judge(count, user.staffRoom - Count(user.staff)) : Fit::Whole;
}

void OpenItem(Session& session, int itemID, int count) {
  const ItemTBLData* item = ItemFor(session.user(), itemID);
  if (!item || count < 1) throw GameError(Format("{0} of item {1} can't be opened", count, itemID));
  // The category is that of the club's version. An option pack ends in the default case, since its
  // draw depends on choices that this function doesn't receive.
  switch (item->effectCategory()) {
    case Category::PlayerPack:
    case Category::MegaPack:
      return OpenCards(session, item->uID, DrawPlayers(session.peers(), item->itemEffectValue, count));
    case Category::PlayerPack_Select:
    case Category::CardPack_Roster:
      return StartDrafts(session, item->uID, count);
    case Category::StaffPack:
      return OpenStaff(session, item->uID, count);
    case Category::SkillPack:
    case Category::Package:
      return OpenPackage(session, *item, count);
    case Category::GameMoneyPack:
      return OpenMoneySack(session, item->uID, count);
    case Category::PieceBox:
      return OpenPieceBoxes(session, *item, count);
    default:
      throw GameError(Format("item {0} holds nothing", itemID));
  }
}

void OpenCards(Session& session, int itemID, std::vector<Card> cards) {
  User& user = session.user();
  std::ranges::stable_sort(cards, {}, &Card::price);
  // The best cards are shown now, as many as there is room for in the team and in one message; the others go by mail.
  int room = std::clamp(user.cardRoom - Count(user.cards), 0, std::min(Count(cards), UINT8_MAX));
  // After sorting by price, the dearest cards are at the end. With 10 cards and 4 free places, the
  // 6 cheapest are mailed and 4 are shown; with 300 cards and ample room, 255 are shown, the most
  // that the one-byte count can express.
  auto firstShown = cards.end() - room;
  for (auto card = cards.begin(); card != firstShown; ++card) SendMail(user, *card, MailKind::Purchase);
  cards.erase(cards.begin(), firstShown);
  // Only the cards that join the team get a unique id here, and they need it before the message is
  // written.
  for (Card& card : cards) {
    card.uniqueID = user.NewUniqueID();
    user.cards[card.uniqueID] = card;
  }
  session.Send(PROTOCOL_TYPE::E_CARD_OPEN, itemID, Counted<uint8_t>(cards, [](PacketWriter& out, const Card& card) {
                 out.Write(card.uniqueID, card.playerID, card.enchant, card.skillUID, card.price, card.playStyle,
                           card.rank);
               }));
}

}  // namespace StandIn
