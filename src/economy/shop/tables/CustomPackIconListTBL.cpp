#include "economy/shop/tables/CustomPackIconListTBL.h"

TABLE(CustomPackIconListTBL)

CustomPackIconListData CustomPackIconListTBL::ReadRow(const Row& row) {
  return {.type = row.Int(0),
          .UID = row.Int(1),
          .itemName = row.Text(2),
          .itemIcon = row.Text(3),
          .itemColor = row.Text(4)};
}
