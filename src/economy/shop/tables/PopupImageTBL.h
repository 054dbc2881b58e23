#pragma once

#include "app/tables/Table.h"

struct PopupImageData {
  int itemUID = 0;
  std::string popupImage;
};

/// The background pictures for the box that offers a product of a big sale.
class PopupImageTBL : public ListTable<PopupImageTBL, PopupImageData> {
 public:
  static const PopupImageData* GetData(int itemUID) { return FindRow(&PopupImageData::itemUID, itemUID); }
  static std::string GetImageNameByItemUID(int itemUID);

 private:
  PopupImageData ReadRow(const Row& row) override;
};
