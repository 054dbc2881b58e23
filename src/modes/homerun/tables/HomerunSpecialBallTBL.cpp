/*
 * Picks the special ball for a pitch and supplies its data. GetBallType returns the id of the
 * first row that fits the state of play, or kNone; GetData turns an id into its row. Row order
 * therefore decides between balls that fit equally.
 */
#include "modes/homerun/tables/HomerunSpecialBallTBL.h"

#include "app/tables/MissingRow.h"

TABLE(HomerunSpecialBallTBL)

Text HomerunSpecialBallData::GetName() const {
  // A name that parses as a number, such as "914041", is looked up as a text; other names are
  // shown as they are.
  std::optional<int> id = TryParseInt(specialBallName);
  return id ? Text(StringId{*id}) : Text(specialBallName);
}

const HomerunSpecialBallData* HomerunSpecialBallTBL::GetData(int uID) {
  return OrLogMissing<HomerunSpecialBallTBL>(Find(uID), "SpecialBall({0})", uID);
}

bool HomerunSpecialBallTBL::IsExistSpecialBallDataByGroupID(int specialBallGroupID) {
  return FindRow(&HomerunSpecialBallData::specialBallGroupID, specialBallGroupID);
}

int HomerunSpecialBallTBL::GetBallType(int specialBallGroupID, int homerunCount, int combo, int point, int time,
                                       int probability) {
  auto isExactly = [](int value, int wanted) { return wanted == 0 || value == wanted; };
  auto isAtLeast = [](int value, int wanted) { return wanted == 0 || value >= wanted; };
  // A row with combo 3, points 0 and probability 30 fits at a combo of exactly 3 and any score, if
  // the roll is 20 but not if it is 50.
  const HomerunSpecialBallData* chosen = FindRow([&](const HomerunSpecialBallData& ball) {
    return ball.specialBallGroupID == specialBallGroupID && isExactly(combo, ball.specialBallApperarCombo) &&
           isAtLeast(point, ball.specialBallApperarPoint) && isAtLeast(time, ball.specialBallApperarTime) &&
           isExactly(homerunCount, ball.specialBallApperarHomerun) && ball.specialBallApperarProbability >= probability;
  });
  return chosen ? chosen->specialBallUID : kNone;
}

HomerunSpecialBallData HomerunSpecialBallTBL::ReadRow(const Row& row) {
  // Filled by position, so the columns have to follow the order of the struct's fields.
  return {row.Int(0),  SpecialBallKind(row.Int(1)),
          row.Int(2),  row.Text(3),
          row.Int(4),  row.Int(5),
          row.Int(6),  row.Int(7),
          row.Int(8),  row.Int(9),
          row.Int(10), row.Int(11)};
}
