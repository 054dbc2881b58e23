#include "match/stadium/tables/StadiumOptionColorTBL.h"

#include "match/stadium/tables/StadiumOptionTBL.h"

TABLE(StadiumOptionColorTBL)

namespace {

BlendColor ReadColor(const Row& row) {
  auto color = [&](int at) { return Color::Bytes(row.Byte(at), row.Byte(at + 1), row.Byte(at + 2), row.Byte(at + 3)); };
  return {row.Text(0), row.Text(1), color(2), color(6), color(10)};
}

}  // namespace

const StadiumColor* StadiumOptionColorTBL::GetData(int stadiumID, GameSetting::GrapicQuality graphicLevel) {
  const StadiumColor* data = GetDicData().Find(StadiumOption::MakeKey(stadiumID, graphicLevel));
  if (!data && !GetDicData().empty()) {
    Log::Warning("[TBL] {0} : stadium({1}) level({2}) is not exists!", Inst().ToString(), stadiumID, graphicLevel);
  }
  return data;
}

bool StadiumOptionColorTBL::Load() {
  TableReader reader;
  if (!reader.Open("TBL", fileName(), false)) return false;
  Row row;
  auto next = [&]() -> const Row& {
    if (!reader.ReadLine(row)) throw GameError("a block ends too soon");
    return row;
  };
  return Guarded(fileName(), [&] {
    while (reader.ReadLine(row) && row.Int(0) > 0) {
      StadiumColor block{row.Int(0), next().Enum<GameSetting::GrapicQuality>(0)};
      for (int left = next().Int(0); left > 0; --left) block.colorData.push_back(ReadColor(next()));
      dicData.Add(StadiumOption::MakeKey(block.stadiumID, block.graphic), block);
    }
  });
}
