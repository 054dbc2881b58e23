#include "match/stadium/tables/StadiumLightTBL.h"

#include "app/tables/MissingRow.h"

TABLE(StadiumLightTBL)

const StadiumLightConfigData* StadiumLightTBL::GetData(int stadiumID) {
  return OrLogMissing<StadiumLightTBL>(Inst().dicData.Find(stadiumID), "data({0})", stadiumID);
}

bool StadiumLightTBL::Load() {
  return ReadRows([this](const Row& row) {
    auto color = [&](int first) { return Color::Bytes(row.Byte(first), row.Byte(first + 1), row.Byte(first + 2)); };
    StadiumLightData light{color(2),
                           color(5),
                           color(8),
                           color(11),
                           row.Float(14),
                           row.Float(15),
                           {row.Float(16), row.Float(17), row.Float(18)}};
    StadiumLightConfigData& stadium = dicData[row.Int(0)];
    stadium.uID = row.Int(0);
    auto time = row.Enum<StadiumDayNightState>(1);
    if (time == StadiumDayNightState::Day) stadium.dayData = light;
    if (time == StadiumDayNightState::Sunset) stadium.sunsetData = light;
    if (time == StadiumDayNightState::Night) stadium.nightData = light;
  });
}
