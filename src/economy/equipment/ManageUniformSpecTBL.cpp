/*
 * Reads uniform buffs cell by cell; a buff type of 1 is condition and 2 is stat_all.
 */
#include "economy/equipment/ManageUniformSpecTBL.h"

TABLE(ManageUniformSpecTBL)

UniformBuffData ManageUniformSpecTBL::ReadRow(const Row& row) {
  return {.UniqueID = row.Int(0),
          .ItemID = row.Int(1),
          .HomeUniformID = row.Int(2),
          .AwayUniformID = row.Int(3),
          .Type = row.Enum<UniformBuffData::BuffType>(4),
          .Value = row.Int(5)};
}
