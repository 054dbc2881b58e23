#include "standin/User.h"

#include "standin/keeping/KeptAsJson.h"
#include "standin/mail/Mails.h"
#include "user/items/ItemTBL.h"

namespace StandIn {

User::User(int userKey) : userKey(userKey) {
  for (const Subject::Kind* kind = Subject::Kind::first; kind; kind = kind->next) subjects_[kind->name] = kind->make();
}

bool User::Spend(int uniqueID, ITEM_EFFECT_CATEGORY category, int count) {
  auto stack = items.find(uniqueID);
  const ItemTBLData* data = stack == items.end() ? nullptr : ItemTBL::Find(stack->second.itemID);
  if (!data || data->effectCategory() != category || stack->second.count < count) return false;
  if ((stack->second.count -= count) == 0) items.erase(stack);
  return true;
}

bool User::Earn(int itemID, int64_t count) {
  const ItemTBLData* data = ItemTBL::Find(itemID);
  switch (data ? data->effectCategory() : ITEM_EFFECT_CATEGORY::effect_none) {
    case ITEM_EFFECT_CATEGORY::GameMoney:
      gold += count;
      return true;
    case ITEM_EFFECT_CATEGORY::Cash:
      cash += count;
      return true;
    case ITEM_EFFECT_CATEGORY::Mileage:
      mileage += count;
      return true;
    case ITEM_EFFECT_CATEGORY::TrainingPoint:
      trainingPoints += count;
      return true;
    default:
      return false;
  }
}

void User::Give(int itemID, int64_t count) {
  const ItemTBLData* data = ItemTBL::Find(itemID);
  bool isGold = data && data->effectCategory() == ITEM_EFFECT_CATEGORY::GameMoney;
  isGold ? void(Earn(itemID, count)) : GiveUntold(itemID, count);
}

void User::GiveUntold(int itemID, int64_t count) {
  using enum ITEM_EFFECT_CATEGORY;
  constexpr std::array kByMail{GameMoney, Cash, Mileage, TrainingPoint, UserPack, UserStaffPack};
  const ItemTBLData* data = ItemTBL::Find(itemID);
  if (!data || count <= 0) return;
  if (Contains(kByMail, data->effectCategory())) return SendMail(*this, ItemUnit{itemID, count}, MailKind::Game);
  if (data->effectCategory() != PlayerEquip) return gifts.push_back(AddItem(itemID, int(count)));
  for (; count > 0; --count) giftPieces.push_back(AddPiece(itemID));
}

Item User::AddItem(int itemID, int count) {
  const ItemTBLData* data = ItemTBL::Find(itemID);
  // Uniforms are never stacked, because each one runs out at a time of its own.
  bool isStacked = !data || data->effectCategory() != ITEM_EFFECT_CATEGORY::Uniform;
  auto* stack = FindIf(items, [&](const auto& entry) { return isStacked && entry.second.itemID == itemID; });
  int id = stack ? stack->first : NewUniqueID();
  items.try_emplace(id, Item{id, itemID, 0}).first->second.count += count;
  return {id, itemID, count};
}

Equipment User::AddPiece(int itemID) {
  int id = NewUniqueID();
  return equipment[id] = {id, itemID};
}

User::Texts User::Save() const {
  Texts texts{{"Account", ToText<Account>(*this)}};
  for (const auto& [name, subject] : subjects_) texts.emplace(name, subject->Save());
  return texts;
}

void User::Load(const Texts& texts) {
  auto textOf = [&](const std::string& name) { return texts.contains(name) ? texts.at(name) : ""; };
  static_cast<Account&>(*this) = FromText<Account>(textOf("Account"));
  for (const auto& [name, subject] : subjects_) subject->Load(textOf(std::string(name)));
}

}  // namespace StandIn
