#include "cards/equipment/ManageUniformSpecTBL.h"

#include "user/items/ItemTBL.h"

TABLE(ManageUniformSpecTBL)

std::string UniformBuffData::GetName() const {
  const ItemTBLData* item = ItemTBL::Find(ItemID);
  return item ? item->GetItemName() : "";
}

const UniformBuffData* ManageUniformSpecTBL::GetBuffInfo(int specID) {
  const UniformBuffData* spec = Find(specID);
  if (!spec) Log::Error("[TBL] {0} : ManageUniformSpecTBL :ID ({1}) is not exists!", Inst().ToString(), specID);
  return spec;
}

UniformBuffData ManageUniformSpecTBL::ReadRow(const Row& row) {
  return {.UniqueID = row.Int(0),
          .ItemID = row.Int(1),
          .HomeUniformID = row.Int(2),
          .AwayUniformID = row.Int(3),
          .Type = row.Enum<UniformBuffData::BuffType>(4),
          .Value = row.Int(5)};
}
