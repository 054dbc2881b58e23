// The inventory: packs are opened there, and stacks thrown away.

#include "app/tables/constants/GameCommonTBL.h"
#include "economy/items/ItemMessages.h"
#include "standin/Answer.h"
#include "standin/packs/Packs.h"
#include "standin/packs/SelectDrafts.h"
#include "standin/pieces/Pieces.h"
#include "user/items/ItemTBL.h"

using namespace StandIn;

namespace {

using Category = ITEM_EFFECT_CATEGORY;

Category CategoryOf(int itemID) {
  const ItemTBLData* item = ItemTBL::Find(itemID);
  return item ? item->effectCategory() : Category::effect_none;
}

/// True for a box with pieces of players from an event that is over. Such a box is only worth some gold.
bool IsOldPieceBox(int itemID) {
  return CategoryOf(itemID) == Category::PieceBox && ItemTBL::Find(itemID)->itemEffectValue != Pieces::runningEvent;
}

void TradeIn(Session& session, int boxID, int count) {
  int gold = count * GameCommonTBL::GetData(GameCommonData::PieceExchangeGold);
  session.user().gold += gold;
  session.Send(PROTOCOL_TYPE::E_PIECEBOX_OPEN, boxID, /*players*/ uint8_t{0}, gold, session.user().gold);
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_ITEM_USE) {
  using enum Net::GProtocol::ItemUseResult;
  User& user = session.user();
  int id = in.ReadInt32(), count = in.ReadInt32();
  auto stack = user.items.find(id);
  int held = stack == user.items.end() ? 0 : stack->second.count;
  auto refuse = [&](Net::GProtocol::ItemUseResult code) { session.Reply(code, id, held, /*more follows*/ false); };
  if (count < 1 || count > held || !IsOpened(stack->second.itemID)) return refuse(NotNow);
  int itemID = stack->second.itemID;
  Fit fit = FitOf(user, itemID, count);
  if (fit == Fit::None) return refuse(CategoryOf(itemID) == Category::StaffPack ? NoStaffRoom : NoCardRoom);

  if ((stack->second.count -= count) == 0) user.items.erase(stack);
  // From some packs, the user picks the players one by one (a draft). Such a pack may have to wait until an earlier
  // draft is finished, so the client must not expect it to open next.
  bool isShownNext = PicksOf(itemID) == 0;
  session.Reply(fit == Fit::Part ? UsedWithMail : Used, id, held - count, isShownNext);
  IsOldPieceBox(itemID) ? TradeIn(session, itemID, count) : OpenItem(session, itemID, count);
}

ANSWER(PROTOCOL_TYPE::R_ITEM_DELETE) {
  User& user = session.user();
  int id = in.ReadInt32(), count = in.ReadInt32();
  auto stack = user.items.find(id);
  if (stack == user.items.end()) return session.Reply(kRefused);
  // The count of a uniform is the days that it lasts, so it is thrown away as a whole.
  if (CategoryOf(stack->second.itemID) == Category::Uniform)
    count = stack->second.count;
  else if (count < 1 || count > stack->second.count)
    return session.Reply(kRefused);
  int rest = stack->second.count -= count;
  if (rest == 0) user.items.erase(stack);
  session.Reply(kOK, id, count, rest);
}
