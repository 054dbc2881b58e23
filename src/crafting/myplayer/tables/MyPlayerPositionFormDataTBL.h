#pragma once

#include "app/tables/Table.h"
#include "crafting/myplayer/MyPlayerBase.h"

struct MyPlayerPositionFormData {
  bool isChoosable() const;
  bool isLeft() const;
  /// Whether it is for a player with these hands.
  bool Suits(MyPlayerBase::PitcherType pitcherHand, MyPlayerBase::BatterType batterHand) const;

  /// 1 for pitchers, 2 for fielders.
  int playerPosition = 0;
  /// 1 to 3 are what the 3D view plays, those above can be chosen.
  int playerForm = 0;
  /// The code that the card keeps; its last two digits tell the hand.
  int subSection = 0;
  /// The motion.
  std::string subSectionID;
  StringId stringNum;
};

/// The deliveries and stances of user-created players: each right-handed row is followed by its left-handed twin.
class MyPlayerPositionFormDataTBL : public ListTable<MyPlayerPositionFormDataTBL, MyPlayerPositionFormData> {
 public:
  using PitcherType = MyPlayerBase::PitcherType;
  using BatterType = MyPlayerBase::BatterType;

  static constexpr int kFirstChoosable = 4;

  // By the code of a form that can be chosen.
  static StringId GetChoiceStringID(int position, int formCode);
  static std::string GetMotionPath(int position, int formCode);
  /// The style of that form, from 1; -1 for none.
  static int GetDefaultConvertFromID(int position, int formCode);

  static int GetDataCount(int position, PitcherType pitcherHand, BatterType batterHand);
  /// One name for each form.
  static std::vector<StringId> GetStringID(int position);
  static const MyPlayerPositionFormData* GetDataIndex(int position, int index, int startNumber, PitcherType pitcherHand,
                                                      BatterType batterHand);
  /// The names of the pitchers' styles.
  static std::vector<StringId> PitcherHandStringID();
  /// What the 3D view plays, 1 to 3.
  static const MyPlayerPositionFormData* GetMotionPath(int position, int motionType, PitcherType pitcherHand,
                                                       BatterType batterHand);

 private:
  static const MyPlayerPositionFormData* FindForm(int position, int formCode);
  MyPlayerPositionFormData ReadRow(const Row& row) override;
};
