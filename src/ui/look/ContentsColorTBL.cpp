#include "ui/look/ContentsColorTBL.h"

TABLE(ContentsColorTBL)

ContentsColorData ContentsColorTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Text(1), {row.Float(2), row.Float(3), row.Float(4)}};
}

const ContentsColorData* ContentsColorTBL::GetData(int uID) {
  const ContentsColorData* data = Find(uID);
  if (!data) Log::Error("[TBL] {0} : ContentsColorData({1}) is not exists!", Inst().ToString(), uID);
  return data;
}

Color ContentsColorTBL::GetColor(int uID) {
  const ContentsColorData* data = GetData(uID);
  return data ? data->color : Color::White();
}

std::string ContentsColorTBL::GetHaxColor(int uID) {
  const ContentsColorData* data = GetData(uID);
  return data ? data->haxColor() : "ffffff";
}
