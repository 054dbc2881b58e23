#include "economy/shop/tables/PopupImageTBL.h"

TABLE(PopupImageTBL)

PopupImageData PopupImageTBL::ReadRow(const Row& row) { return {row.Int(0), row.Text(1)}; }

std::string PopupImageTBL::GetImageNameByItemUID(int itemUID) {
  auto* data = GetData(itemUID);
  return data ? data->popupImage : "";
}
