/*
 * Declares a list of numbered pictures.
 */
#pragma once

#include "app/tables/Table.h"

struct CommonLoadingImgData {
  int imageNo = 0;
  std::string imageFile;
};

/// The pictures behind the loading screen.
class CommonLoadingImgTBL : public ListTable<CommonLoadingImgTBL, CommonLoadingImgData> {
 public:
  // The first row wins if a number repeats; an unknown number gives an empty text.
  static std::string GetImage(int imageNo);
  // Empty only while the table has no rows.
  static std::string GetRandomImage();

 private:
  CommonLoadingImgData ReadRow(const Row& row) override;
  void Add(CommonLoadingImgData&& data) override;
};
