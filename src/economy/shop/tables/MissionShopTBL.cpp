#include "economy/shop/tables/MissionShopTBL.h"

TABLE(MissionShopTBL)

MissionShopData MissionShopTBL::ReadRow(const Row& row) {
  return {{.imageUID = row.Int(0),
           .imageType = row.Text(1),
           .imageName = row.Text(2),
           .directItemDesc = row.StringId(3),
           .directWarningDesc = row.StringId(4)},
          row.Int(5),
          row.Int(6),
          row.Int(7)};
}
