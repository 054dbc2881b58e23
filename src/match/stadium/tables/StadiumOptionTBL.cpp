#include "match/stadium/tables/StadiumOptionTBL.h"

#include "app/tables/MissingRow.h"

TABLE(StadiumOptionTBL)

namespace {

/// Reads a row from left to right; every list begins with its length.
struct Cells {
  int Int() { return row.Int(next++); }
  float Float() { return row.Float(next++); }
  std::string Text() { return row.Text(next++); }
  template <class T>
  std::vector<T> List(T (Cells::*read)()) {
    std::vector<T> list;
    for (int left = Int(); left > 0; --left) list.push_back((this->*read)());
    return list;
  }

  StadiumTexture Texture() {
    return {{Float(), Float(), Float(), Float()}, Vec2{Float(), Float()}, Vec2{Float(), Float()}, Text()};
  }
  StadiumMaterial Material() { return {Text(), Text(), List(&Cells::Float), List(&Cells::Texture)}; }
  StadiumObject Part() { return {Text(), List(&Cells::Material)}; }

  const Row& row;
  int next;
};

}  // namespace

const StadiumOption* StadiumOptionTBL::GetData(int nTeamID, GameSetting::GrapicQuality eLevel) {
  return OrLogMissing<StadiumOptionTBL>(Find(StadiumOption::MakeKey(nTeamID, eLevel)), "stadium({0}) option({1})",
                                        nTeamID, eLevel);
}

StadiumOption StadiumOptionTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Enum<GameSetting::GrapicQuality>(1), Cells{row, 2}.List(&Cells::Part)};
}
