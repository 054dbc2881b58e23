#pragma once

#include "app/tables/Table.h"

struct MyPlayerBasicPartsData {
  NESTED_ENUM(TYPE, int, LEFT_HAND = 1, RIGHT_HAND, LEFT_ARM, RIGHT_ARM, LEFT_BAT, RIGHT_BAT, LEFT_BATTINGGLOVE,
              RIGHT_BATTINGGLOVE, LEFT_GLOVE, RIGHT_GLOVE)

  TYPE partType = TYPE::LEFT_HAND;
  int subSection = 0;
  /// -1 for gear, which does not follow the colour of the face.
  int faceType = -1;
  int partUID = 0;
};

/// The hands, bats and gloves of user-created players.
class MyPlayerBasicPartsDataTBL : public ListTable<MyPlayerBasicPartsDataTBL, MyPlayerBasicPartsData> {
 public:
  /// -1 for none.
  static int GetPartUID(MyPlayerBasicPartsData::TYPE type, int faceType);

 private:
  MyPlayerBasicPartsData ReadRow(const Row& row) override;
};
