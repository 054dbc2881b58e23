/*
 * Does the sums and checks for recipes that use up trophies and cards. OfferTrophies replaces the
 * trophies asked for with ones the user holds, and its result is the input for CountHeld,
 * HoldsTrophies and SpendsHarderTrophy. EmptySlots builds the card slots that the functions after
 * it examine. No state is kept here between calls, but OfferTrophies does sort the shared
 * TrophyRoomManager.
 */
#include "team/recipes/Production.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/recipes/PlayerMaterial.h"
#include "user/trophies/TrophyRoomManager.h"
#include "user/trophies/TrophyTBL.h"

namespace Production {

std::string TimeText(TimeSpan left) {
  constexpr StringId kDaysLeft{940042}, kHoursLeft{940043}, kMinutesLeft{940044};
  using Manage::Utility::GetStringFormat;
  if (left.days() > 0) return GetStringFormat(kDaysLeft, left.days(), left.hours(), left.minutes());
  if (left.hours() > 0) return GetStringFormat(kHoursLeft, left.hours(), left.minutes());
  // With 30 seconds left minutes() is 0, and the text says 1.
  return GetStringFormat(kMinutesLeft, std::max(1, left.minutes()));
}

int CashToFinish(TimeSpan timeLeft) {
  // At least 1, because the price below divides by it.
  int unitTime = std::max(1, GameCommonTBL::GetData(GameCommonData::LEGEND_MATKING_UNIT_TIME));
  int minutes = std::max(0, TruncToInt(timeLeft.totalMinutes()));
  // The division rounds down and one unit is added. With a unit of 10 minutes, 9 minutes cost 1
  // unit, 25 cost 3, and 20 also cost 3. Time that has run out still costs 1 unit.
  return GameCommonTBL::GetData(GameCommonData::LEGEND_MAKING_UNIT_CASH) * (minutes / unitTime + 1);
}

std::vector<TrophyMaterial> OfferTrophies(std::span<const TrophyMaterial> asked) {
  TrophyRoomManager& room = TrophyRoomManager::Inst();
  room.SortTrophyRoomData();
  std::vector<TrophyMaterial> offered(asked.begin(), asked.end());
  for (TrophyMaterial& trophy : offered) {
    // 0 means that the user holds nothing suitable; the entry then keeps the uid asked for. Its
    // value stays the same either way.
    if (int held = room.GetValidTrophyUID(trophy.trophyUID)) trophy.trophyUID = held;
  }
  return offered;
}

int CountHeld(std::span<const TrophyMaterial> offered) {
  std::map<int, int> needed;
  return std::ranges::count_if(offered, [&](const TrophyMaterial& trophy) {
    // The need is added up for each uid, so entries for the same trophy can't share stock. With 3
    // held and two entries of 2, the first tests 3 >= 2 and the second 3 >= 4, so the result is 1.
    // An entry that fails still adds to the sum.
    return trophy.stackCount() >= (needed[trophy.trophyUID] += trophy.value);
  });
}

// True for a recipe that asks for no trophies, as 0 equals 0.
bool HoldsTrophies(std::span<const TrophyMaterial> offered) { return CountHeld(offered) == Count(offered); }

bool SpendsHarderTrophy(std::span<const TrophyMaterial> asked, std::span<const TrophyMaterial> offered) {
  // Entries are compared by position, so `offered` must keep the order of `asked`, as the result
  // of OfferTrophies does.
  for (int slot = 0; slot < std::min(Count(asked), Count(offered)); ++slot) {
    const TrophyTBLData* wanted = TrophyTBL::GetData(asked[slot].trophyUID);
    const TrophyTBLData* given = TrophyTBL::GetData(offered[slot].trophyUID);
    // If the recipe's trophy has difficulty 0, no trophy offered for it counts as harder.
    if (!wanted || !given || wanted->difficulty == 0) continue;
    if (given->group == wanted->group && given->kind == wanted->kind && given->difficulty > wanted->difficulty)
      return true;
  }
  return false;
}

std::vector<PlayerMaterial> EmptySlots(std::span<const PlayerMaterialData> recipe) {
  std::vector<PlayerMaterial> slots;
  // Slots are numbered from 0 in the order of the recipe.
  for (uint8_t index = 0; const PlayerMaterialData& asked : recipe) slots.emplace_back(asked).slotIndex = index++;
  return slots;
}

int CountSlots(std::span<const PlayerMaterial> slots) {
  return std::ranges::count_if(slots, [](const PlayerMaterial& slot) { return !slot.data.isValid(); });
}

int CountFilled(std::span<const PlayerMaterial> slots) {
  return std::ranges::count_if(slots, &PlayerMaterial::bRegister);
}

bool HasNamedCard(std::span<const PlayerMaterial> slots) {
  return std::ranges::any_of(slots, [](const PlayerMaterial& slot) {
    return slot.cardType() == PlayerMaterial::CardType::FixEnchant &&
           slot.registerState() == PlayerMaterial::RegisterState::Possible;
  });
}

}  // namespace Production
