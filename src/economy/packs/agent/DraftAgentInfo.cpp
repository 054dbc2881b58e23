/*
 * Keeps an agent's offer as two lists that share card pointers: the cards offered, and those the
 * user wants to keep. Marks are found by slot number, and the cost of a new hand follows from how
 * many there are.
 */
#include "economy/packs/agent/DraftAgentInfo.h"

#include "cards/PlayerBase.h"
#include "economy/shop/tables/RuleFutureTBL.h"

namespace Net {
namespace {

auto InSlot(int slotIndex) {
  return [slotIndex](const Ptr<PlayerBase>& card) { return card->uniqueID == slotIndex; };
}

}  // namespace

void DraftAgentInfo::ApplyCards(const Ptr<PlayerBase>& card, bool isProtect) {
  if (!card) return;
  agentCards.push_back(card);
  if (isProtect) protectCards.push_back(card);
}

bool DraftAgentInfo::IsProtected(int slotIndex) const { return FindIf(protectCards, InSlot(slotIndex)); }

bool DraftAgentInfo::UpdateProtect(int slotIndex) {
  // Erasing comes first: if it removes something, the card was marked and the toggle is done.
  // Otherwise the card would be marked again below.
  if (std::erase_if(protectCards, InSlot(slotIndex)) > 0) return true;
  auto* offered = FindIf(agentCards, InSlot(slotIndex));
  if (offered) protectCards.push_back(*offered);
  return offered;
}

int64_t DraftAgentInfo::GetAuctionPrice() const {
  int64_t sum = 0;
  for (const auto& card : agentCards) sum += card->price;
  return sum;
}

bool DraftAgentInfo::IsEnableReOpen() const { return reOpenCount < tableData->btReOpenMaxCount; }

int DraftAgentInfo::totalReOpenAmount() const {
  // With amounts of 100 and 20 and three marks, this gives 100 + 20 * 3 = 160.
  return tableData->nReOpenMoneyAmount + tableData->nProtectMoneyAmount * protectCount();
}

// Drops below 0 when there are more marks than the rule allows.
int DraftAgentInfo::remainProtectCount() const { return tableData->btProtectMaxCount - protectCount(); }

}  // namespace Net
