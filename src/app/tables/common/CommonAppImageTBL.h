#pragma once

#include "app/tables/Table.h"

struct CommonAppImageData {
  int index = 0;
  std::string imageName;
  /// How long the page shows.
  float second = 4;
  int stringID = 0;
};

/// The pictures and captions that the user sees during a download. So they ship with the program, and are loaded first.
class CommonAppImageTBL : public ListTable<CommonAppImageTBL, CommonAppImageData> {
 public:
  static std::vector<CommonAppImageData> GetDataList() { return Rows(); }

 private:
  CommonAppImageData ReadRow(const Row& row) override;
  bool isBuiltIn() const override { return true; }
};
