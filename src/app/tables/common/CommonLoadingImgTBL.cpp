/*
 * Gives out picture file names, by number or at random, and an empty name when there is none.
 */
#include "app/tables/common/CommonLoadingImgTBL.h"

TABLE(CommonLoadingImgTBL)

CommonLoadingImgData CommonLoadingImgTBL::ReadRow(const Row& row) { return {row.Int(0), row.Text(1)}; }

void CommonLoadingImgTBL::Add(CommonLoadingImgData&& data) {
  // Leaving these rows out keeps `GetRandomImage` from drawing a row without a picture.
  if (!data.imageFile.empty()) ListTable::Add(std::move(data));
}

std::string CommonLoadingImgTBL::GetImage(int imageNo) {
  auto* data = FindRow(&CommonLoadingImgData::imageNo, imageNo);
  return data ? data->imageFile : "";
}

std::string CommonLoadingImgTBL::GetRandomImage() {
  auto* data = RandomRow();
  return data ? data->imageFile : "";
}
